import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { type OnPressEvent, SymbolLayer, VectorSource } from '@libs/map-view';

import { isPointFeature } from '@/map/state/layerKit/isPointFeature';
import { useTapMode } from '@/map/state/layerKit/useTapMode';
import { logMapQuery } from '@/map/state/logMapQuery';
import { useMapContext, useMapStore } from '@/map/state/MapContext';

/** The base map's own names of places: a tap on one drops the pin there. A route that is measured takes the tap. */
export const BasePointLabels = () => {
  const { isPlacing, isMeasuring } = useTapMode();
  const isReelFace = useMapContext((state) => state.disableTapActions);
  const map = useMapStore();

  const handlePress = ({ features: [place] }: OnPressEvent) => {
    if (!isPointFeature(place)) return;
    const { resetDrawers, setActiveDrawer } = map.getState();
    resetDrawers(false);
    logMapQuery(map, { type: 'poi', id: place.id, name: place.properties?.name });
    const { coordinates } = place.geometry;
    if (areValidCoordinates(coordinates)) setActiveDrawer({ type: 'location', coordinates });
  };

  return (
    <VectorSource
      id="composite"
      existing
      onPress={isPlacing || isMeasuring || isReelFace ? undefined : handlePress}
    >
      <SymbolLayer id="poi-label" existing style={{}} />
    </VectorSource>
  );
};
