import { LayersConservationImg } from '@libs/ui/assets/ImageAssets';

import { FamilySwitches } from '../FamilySwitches';
import { LayersDrawerSection } from '../kit/LayersDrawerSection';
import { LayersItemEnum } from '../kit/LayersItemEnum';
import { conservationFamily } from '../layerFamilies';

export const ConservationLayerScreen = () => (
  <LayersDrawerSection>
    <LayersDrawerSection.Title title="Conservation" />
    <LayersDrawerSection.Image Img={LayersConservationImg} type={LayersItemEnum.CONSERVATION} />
    <FamilySwitches family={conservationFamily} />
  </LayersDrawerSection>
);
