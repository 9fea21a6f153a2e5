import { tilesets } from '@libs/settings/tilesets';

import { useHiddenIntlCountries } from '@/map/layers/composeFilter';
import { HydrologyRiversLayerV2 } from '@/map/layers/waters/HydrologyRiversLayerV2';
import { InternationalRiversLayer } from '@/map/layers/waters/InternationalRiversLayer';
import { RichContentRiversLayer } from '@/map/layers/waters/RichContentRiversLayer';
import { LayerSlot } from '@/map/state/layerKit/LayerSlot';
import { useTapMode } from '@/map/state/layerKit/useTapMode';
import { useMapContext } from '@/map/state/MapContext';
import { useMapLayersContext } from '@/map/state/MapLayersContext';
import { useMapScreen } from '@/map/state/MapScreenContext';

import { useHighlightedWater } from './useHighlightedWater';

/** From farther off their lines are too close to tell apart. */
const DETAILED_RIVERS_FROM_ZOOM = 6;

export const RiverLayers = () => {
  const { onMapHydrologyPress } = useMapScreen().presses;
  const { hydrologyRivers, richContent, hasStyleDocument } = useMapLayersContext(
    ({ visibilities, mapStyleObject }) => ({
      hydrologyRivers: !!visibilities.hydrologyRivers,
      richContent: !!visibilities.richContent,
      hasStyleDocument: !!mapStyleObject.styleJson,
    }),
  );
  const isNear = useMapContext(({ zoomLevel }) => zoomLevel > DETAILED_RIVERS_FROM_ZOOM);
  const inView = useMapContext((map) => map.regionsInView);
  const { isPlacing, isMeasuring } = useTapMode();
  const selectedRiver = useHighlightedWater();
  const hiddenCountries = useHiddenIntlCountries();

  const onPress = isPlacing || isMeasuring ? undefined : onMapHydrologyPress;
  const rivers = { selectedRiver, hideOutline: hasStyleDocument, onPress };
  return (
    <>
      {/* Measuring looks for rivers in a layer of this name too, and phones may refuse to look through one they lack. */}
      <LayerSlot id="vktRivers" />
      <HydrologyRiversLayerV2 {...rivers} isVisible={hydrologyRivers && inView.US} />
      <InternationalRiversLayer
        {...rivers}
        isVisible={hydrologyRivers && inView.INTL}
        hiddenCountries={hiddenCountries}
      />
      <InternationalRiversLayer
        {...rivers}
        isVisible={hydrologyRivers && inView.CA}
        sourceKey="CA"
        tilesetLayerUrl={tilesets.riversCA}
      />
      <RichContentRiversLayer
        isVisible={richContent}
        selectedRiver={selectedRiver}
        onPress={isNear ? onPress : undefined}
      />
    </>
  );
};
