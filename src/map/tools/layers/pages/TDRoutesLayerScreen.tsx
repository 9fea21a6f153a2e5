import { LayersRoutesImg } from '@libs/ui/assets/ImageAssets';

import { FamilySwitches } from '@/map/tools/layers/FamilySwitches';
import { LayersDrawerSection } from '@/map/tools/layers/kit/LayersDrawerSection';
import { LayersItemEnum } from '@/map/tools/layers/kit/LayersItemEnum';
import { routesFamily } from '@/map/tools/layers/layerFamilies';

export const TDRoutesLayerScreen = () => (
  <LayersDrawerSection>
    <LayersDrawerSection.Title title="Routes" />
    <LayersDrawerSection.Image Img={LayersRoutesImg} type={LayersItemEnum.ROUTES} />
    <FamilySwitches family={routesFamily} />
    <LayersDrawerSection.SubHeader title="About Routes" />
    <LayersDrawerSection.Description text="This layer highlights known paddling sections on rivers and lakes across the country. Each route outlines floatable sections with mapped access points, segment details, and river context to help you plan your trip. Tap on any route to explore mileage, difficulty, and nearby put-ins and takeouts." />
  </LayersDrawerSection>
);
