import { GarminLogoVerticalImg, LayersLakeDepthImg } from '@libs/ui/assets/ImageAssets';

import { useVisibilityKey } from '@/map/tools/layers/detailsPages';
import { LayersDrawerSection } from '@/map/tools/layers/kit/LayersDrawerSection';
import { LayersItemEnum } from '@/map/tools/layers/kit/LayersItemEnum';

/** The upright logo of the map's edge, laid on its side. */
const ChartsLogo = () => (
  <GarminLogoVerticalImg
    aria-hidden
    resizeMode="contain"
    style={{ width: 32, height: 120, transform: [{ rotate: '90deg' }] }}
  />
);

export const QMBathymetryScreen = () => (
  <LayersDrawerSection>
    <LayersDrawerSection.Image
      Img={LayersLakeDepthImg}
      Logo={useVisibilityKey() === 'navionicsBathymetry' ? ChartsLogo : undefined}
      type={LayersItemEnum.LAKE_DEPTH}
    />
    <LayersDrawerSection.SubHeader title="Lake Depth Contours" />
    <LayersDrawerSection.Description
      text={
        'Lake Depth Maps help paddlers plan safer and smarter trips by showing the underwater shape of lakes. Contour lines and depth visuals reveal shallow flats, drop-offs, channels, and deep basins so you can avoid grounding, pick better routes, and understand how conditions might change with wind or water levels.\n\n' +
        "Use Lake Depth Maps to choose launch spots, steer clear of hazards, and plan routes that match your craft and skill level. Whether you're on a SUP, kayak, or canoe, knowing the depths helps you stay prepared and make the most of your time on the water.\n\n" +
        'Currently Available in Select States\nCT, FL, MA, MI, MN, MT, NH, OK, WA'
      }
    />
  </LayersDrawerSection>
);
