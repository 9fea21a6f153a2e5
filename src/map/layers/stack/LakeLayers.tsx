import { tilesets } from '@libs/settings/tilesets';

import { useHiddenIntlCountries } from '@/map/layers/composeFilter';
import { HydrologyLakesLayerV2 } from '@/map/layers/waters/HydrologyLakesLayerV2';
import { InternationalLakesLayer } from '@/map/layers/waters/InternationalLakesLayer';
import { RichContentLakesLayer } from '@/map/layers/waters/RichContentLakesLayer';
import { useTapMode } from '@/map/state/layerKit/useTapMode';
import { useMapContext } from '@/map/state/MapContext';
import { useMapLayersContext } from '@/map/state/MapLayersContext';
import { useMapScreen } from '@/map/state/MapScreenContext';

import { useHighlightedWater } from './useHighlightedWater';

export const LakeLayers = () => {
  const isVisible = useMapLayersContext(({ visibilities }) => !!visibilities.hydrologyLakes);
  const lakes = { selectedLake: useHighlightedWater() };
  const inView = useMapContext((map) => map.regionsInView);
  const hiddenCountries = useHiddenIntlCountries();
  return (
    <>
      <HydrologyLakesLayerV2 {...lakes} isVisible={isVisible && inView.US} />
      <InternationalLakesLayer
        {...lakes}
        isVisible={isVisible && inView.INTL}
        hiddenCountries={hiddenCountries}
      />
      <InternationalLakesLayer
        {...lakes}
        isVisible={isVisible && inView.CA}
        sourceKey="CA"
        tilesetLayerUrl={tilesets.lakesCA}
      />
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
