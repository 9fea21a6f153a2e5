import { requestReview } from '@libs/common/app/requestReview';
import { LayersLandLandImg, LayersLandLegendImg } from '@libs/ui/assets/ImageAssets';

import { FamilySwitches } from '@/map/tools/layers/FamilySwitches';
import { LayersDrawerSection } from '@/map/tools/layers/kit/LayersDrawerSection';
import { LayersItemEnum } from '@/map/tools/layers/kit/LayersItemEnum';
import { landFamily } from '@/map/tools/layers/layerFamilies';

const reviewTriggers: Record<string, 'propertyLayerOn' | 'publicLandLayerOn'> = {
  privateLand: 'propertyLayerOn',
  publicLand: 'publicLandLayerOn',
};

export const LandLayerScreen = () => (
  <LayersDrawerSection>
    <LayersDrawerSection.Title title="Land Ownership" />
    <LayersDrawerSection.Image Img={LayersLandLandImg} type={LayersItemEnum.LAND} />
    <FamilySwitches
      family={landFamily}
      onSwitched={({ name }, isOn) => {
        const trigger = reviewTriggers[name];
        if (isOn && trigger) requestReview(trigger);
      }}
    />
    <LayersDrawerSection.LegendImage Img={LayersLandLegendImg} />
    <LayersDrawerSection.SubHeader title="About Land Ownership" />
    <LayersDrawerSection.Description
      text={
        'Highlight public and private land boundaries so you always know where you can legally launch or land. View public parcels in a tap, see private boundaries with owner names when permission is required.\n\n' +
        'Legal access to water for recreational purposes is dependent on local water access laws, which can be found in the app.'
      }
    />
  </LayersDrawerSection>
);
