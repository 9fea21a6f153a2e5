import { ampli } from '@libs/data-access/ampli';
import { LayersPoisImg } from '@libs/ui/assets/ImageAssets';

import { FamilySwitches } from '@/map/tools/layers/FamilySwitches';
import { LayersDrawerSection } from '@/map/tools/layers/kit/LayersDrawerSection';
import { LayersItemEnum } from '@/map/tools/layers/kit/LayersItemEnum';
import { poisFamily } from '@/map/tools/layers/layerFamilies';

export const POILayerScreen = () => (
  <LayersDrawerSection>
    <LayersDrawerSection.Title title="Points of Interest" />
    <LayersDrawerSection.Image Img={LayersPoisImg} type={LayersItemEnum.POIS} />
    <FamilySwitches
      family={poisFamily}
      onSwitched={({ name }, enabled) => {
        if (name === 'tideStation') ampli.tideStationLayerToggled({ enabled });
      }}
    />
    <LayersDrawerSection.SubHeader title="About Points of Interest" />
    <LayersDrawerSection.Description
      text={
        'Toggle a layer of key map pins—public launches, walk in access, restrooms, dams, hazards, and streamflow gages.\n\n' +
        'Turn individual categories on or off to keep the map clean or reveal every detail. Scout put ins and takeouts, locate facilities before a long float, check flows at a glance, and portage around dams or hazard zones.'
      }
    />
  </LayersDrawerSection>
);
