import { LayersWaterBodiesImg } from '@libs/ui/assets/ImageAssets';

import { FamilySwitches } from '@/map/tools/layers/FamilySwitches';
import { LayersDrawerSection } from '@/map/tools/layers/kit/LayersDrawerSection';
import { LayersItemEnum } from '@/map/tools/layers/kit/LayersItemEnum';
import { waterBodiesFamily } from '@/map/tools/layers/layerFamilies';

export const WaterBodiesLayerScreen = () => (
  <LayersDrawerSection>
    <LayersDrawerSection.Title title="Water Bodies" />
    <LayersDrawerSection.Image Img={LayersWaterBodiesImg} type={LayersItemEnum.WATER_BODIES} />
    <FamilySwitches family={waterBodiesFamily} />
    <LayersDrawerSection.SubHeader title="About Water Bodies" />
    <LayersDrawerSection.Description
      text={
        'This layer maps rivers and lakes across the lower 48 so you can see the full network of paddling water, from small creeks and ponds to big rivers and lakes.\n\n' +
        'Switch your view to rivers only, lakes only, or both to match your plan. Tap any waterbody to open details like descriptions and access information. Use it to scan options fast and pick the right water for the day.\n\n' +
        'Turn on Detailed Waters to spotlight the rivers and lakes that have more in-depth, locally informed content — like descriptions and recommendations.'
      }
    />
  </LayersDrawerSection>
);
