import { LayersConservationImg } from '@libs/ui/assets/ImageAssets';

import { FamilySwitches } from '@/map/tools/layers/FamilySwitches';
import { LayersDrawerSection } from '@/map/tools/layers/kit/LayersDrawerSection';
import { LayersItemEnum } from '@/map/tools/layers/kit/LayersItemEnum';
import { conservationFamily } from '@/map/tools/layers/layerFamilies';

export const ConservationLayerScreen = () => (
  <LayersDrawerSection>
    <LayersDrawerSection.Title title="Conservation" />
    <LayersDrawerSection.Image Img={LayersConservationImg} type={LayersItemEnum.CONSERVATION} />
    <FamilySwitches family={conservationFamily} />
  </LayersDrawerSection>
);
