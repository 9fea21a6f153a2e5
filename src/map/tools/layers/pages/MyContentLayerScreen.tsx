import { LayersMyContentImg } from '@libs/ui/assets/ImageAssets';

import { FamilySwitches } from '@/map/tools/layers/FamilySwitches';
import { LayersDrawerSection } from '@/map/tools/layers/kit/LayersDrawerSection';
import { LayersItemEnum } from '@/map/tools/layers/kit/LayersItemEnum';
import { myContentFamily } from '@/map/tools/layers/layerFamilies';

export const MyContentLayerScreen = () => (
  <LayersDrawerSection>
    <LayersDrawerSection.Title title="My Content" />
    <LayersDrawerSection.Image Img={LayersMyContentImg} type={LayersItemEnum.MY_CONTENT} />
    <FamilySwitches family={myContentFamily} />
    <LayersDrawerSection.SubHeader title="About My Content" />
    <LayersDrawerSection.Description
      text={
        'This layer shows everything you have saved on the map. Personal waypoints and custom float routes.\n\n' +
        'Toggle it on to revisit spots or follow planned floats. Turn it off when you want a clean view for scouting new water.'
      }
    />
  </LayersDrawerSection>
);
