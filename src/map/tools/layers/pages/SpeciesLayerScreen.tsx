import { SpeciesPresenceImg } from '@libs/ui/assets/ImageAssets';

import { ContentCardFeedTypes, ContentCards } from '@/contentCards';
import { onSpeciesToggle } from '@/map/layers/toggles/layerToggles';
import { useMapLayersStore } from '@/map/state/MapLayersContext';
import { LayersDrawerSection } from '@/map/tools/layers/kit/LayersDrawerSection';
import { LayersItemEnum } from '@/map/tools/layers/kit/LayersItemEnum';
import { SpeciesSwitches } from '@/map/tools/layers/species/SpeciesSwitches';

export const SpeciesLayerScreen = () => {
  const { setSpeciesVisibilities } = useMapLayersStore().getState();
  return (
    <LayersDrawerSection>
      <LayersDrawerSection.Title title="Species Abundance" />
      <LayersDrawerSection.Image Img={SpeciesPresenceImg} type={LayersItemEnum.SPECIES} />
      <LayersDrawerSection.SubHeader title="Active Layers" />
      <SpeciesSwitches
        onToggle={(speciesCode, speciesName, value, callback) =>
          onSpeciesToggle({ speciesCode, speciesName, value, callback, setSpeciesVisibilities })
        }
      />
      <LayersDrawerSection.SubHeader title="About Species Abundance" />
      <ContentCards feed={ContentCardFeedTypes.SpeciesDrawer} />
      <LayersDrawerSection.Description
        text={
          'This layer colors rivers, lakes, and coastlines by the known range and abundance of more than one hundred fish species. Select a species to see where it is common, uncommon, or rare, then overlay flows, access points, and forecasts to plan a trip in prime habitat.\n\n' +
          'Use it to discover new water for your target fish, compare spots in different regions, and time your next outing where the odds are highest.'
        }
      />
    </LayersDrawerSection>
  );
};
