import { useHiddenIntlCountries } from '@/map/layers/composeFilter';
import { tilesets } from '@/map/layers/tilesets';
import { HydrologyLakesLayerV2 } from '@/map/layers/waters/HydrologyLakesLayerV2';
import { InternationalLakesLayer } from '@/map/layers/waters/InternationalLakesLayer';
import { RichContentLakesLayer } from '@/map/layers/waters/RichContentLakesLayer';
import { useTapMode } from '@/map/state/layerKit/useTapMode';
import { useMapLayersContext } from '@/map/state/MapLayersContext';
import { useMapScreen } from '@/map/state/MapScreenContext';

import { useHighlightedWater } from './useHighlightedWater';

export const LakeLayers = () => {
  const isVisible = useMapLayersContext(({ visibilities }) => !!visibilities.hydrologyLakes);
  const lakes = { isVisible, selectedLake: useHighlightedWater() };
  const hiddenCountries = useHiddenIntlCountries();
  return (
    <>
      <HydrologyLakesLayerV2 {...lakes} />
      <InternationalLakesLayer {...lakes} hiddenCountries={hiddenCountries} />
      <InternationalLakesLayer {...lakes} sourceKey="CA" tilesetLayerUrl={tilesets.lakes.CA} />
    </>
  );
};

/** Points with names, so they stand above those of the places. */
export const DetailedLakes = () => {
  const { onMapHydrologyPress } = useMapScreen().presses;
  const isVisible = useMapLayersContext(({ visibilities }) => !!visibilities.richContent);
  const { isPlacing, isMeasuring } = useTapMode();
  return (
    <RichContentLakesLayer
      isVisible={isVisible}
      selectedLake={useHighlightedWater()}
      onPress={isPlacing || isMeasuring ? undefined : onMapHydrologyPress}
    />
  );
};
