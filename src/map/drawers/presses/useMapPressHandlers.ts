import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { createStore } from 'zustand';

import { useMapStore } from '@/map/state/MapContext';
import { useMapLayersStore } from '@/map/state/MapLayersContext';
import { emptyPressRegistry } from '@/map/state/pressRegistry';

import { createPressHandlers } from './createPressHandlers';
import type { PressOptions } from './PressHost';

/**
 * What taps on the map do. The handlers stay the same for the screen's life, so that no layer is drawn again
 * because of them. Links and lists open things through the map's state, which has the
 * handlers of the map that is in view, and none while no map is.
 */
export const useMapPressHandlers = (options: PressOptions) => {
  const map = useMapStore();
  const layers = useMapLayersStore();
  const [{ latest, handlers }] = useState(() => {
    const store = createStore(() => options);
    return {
      latest: store,
      handlers: createPressHandlers({ map, layers, options: store.getState }),
    };
  });
  useEffect(() => latest.setState(options, true));

  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    map.setState({
      onWaypointPress: handlers.onMyPlacePress,
      onWaterbodyPress: handlers.onMapWaterPress,
      onPointPress: handlers.onPointPress,
      onFlowSitePress: handlers.onFlowSitePress,
      onTideStationPress: handlers.onTideStationPress,
    });
    return () => {
      // Unless the other map has taken over already.
      if (map.getState().onPointPress === handlers.onPointPress) map.setState(emptyPressRegistry);
    };
  }, [map, handlers, isFocused]);
  return handlers;
};
