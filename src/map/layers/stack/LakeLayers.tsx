import { useHiddenIntlCountries } from '@/map/layers/composeFilter';
import { tilesets } from '@/map/layers/tilesets';
import { useTapMode } from '@/map/layers/useTapMode';
import { HydrologyLakesLayerV2 } from '@/map/layers/waters/HydrologyLakesLayerV2';
import { InternationalLakesLayer } from '@/map/layers/waters/InternationalLakesLayer';
import { RichContentLakesLayer } from '@/map/layers/waters/RichContentLakesLayer';
import { useMapLayersContext } from '@/map/state/MapLayersContext';

import type { WaterLayersProps } from './RiverLayers';
import { useHighlightedWater } from './useHighlightedWater';

export const LakeLayers = ({ linkedWater }: Pick<WaterLayersProps, 'linkedWater'>) => {
  const isVisible = useMapLayersContext(({ visibilities }) => !!visibilities.hydrologyLakes);
  const lakes = { isVisible, selectedLake: useHighlightedWater(linkedWater) };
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
export const DetailedLakes = ({ linkedWater, onMapHydrologyPress }: WaterLayersProps) => {
  const isVisible = useMapLayersContext(({ visibilities }) => !!visibilities.richContent);
  const { isPlacing, isMeasuring } = useTapMode();
  return (
    <RichContentLakesLayer
      isVisible={isVisible}
      selectedLake={useHighlightedWater(linkedWater)}
      onPress={isPlacing || isMeasuring ? undefined : onMapHydrologyPress}
    />
  );
};
