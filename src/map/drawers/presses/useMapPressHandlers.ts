import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { createStore } from 'zustand';

import type { MapStore } from '@/map/state/createMapStore';
import { useMapStore } from '@/map/state/MapContext';
import { useMapLayersStore } from '@/map/state/MapLayersContext';
import type { MapPresses } from '@/map/state/mapPresses';
import { emptyPressRegistry, type PressRegistry } from '@/map/state/pressRegistry';
import { workInHand } from '@/map/state/work';

import { createPressHandlers } from './createPressHandlers';
import type { PressOptions } from './PressHost';

/** What a link or a list opens is no tap: it goes over what the user is making, and never into it. */
export const registryOf = (map: MapStore, presses: MapPresses): PressRegistry => {
  const opening =
    <Given extends unknown[]>(press: (...given: Given) => void) =>
    (...given: Given) => {
      if (workInHand(map.getState())) map.getState().resetDrawers(false);
      press(...given);
    };
  return {
    onWaypointPress: opening(presses.onMyPlacePress),
    onWaterbodyPress: opening(presses.onMapWaterPress),
    onPointPress: opening(presses.onPointPress),
    onFlowSitePress: opening(presses.onFlowSitePress),
    onTideStationPress: opening(presses.onTideStationPress),
  };
};

/**
 * What taps on the map do. The handlers stay the same for the screen's life, so that no layer is drawn again
 * because of them. Links and lists open things through the map's state, which has the
 * handlers of the map that is in view, and none while no map is.
 */
export const useMapPressHandlers = (options: PressOptions) => {
  const map = useMapStore();
  const layers = useMapLayersStore();
  const [{ latest, handlers, registry }] = useState(() => {
    const store = createStore(() => options);
    const presses = createPressHandlers({ map, layers, options: store.getState });
    return { latest: store, handlers: presses, registry: registryOf(map, presses) };
  });
  useEffect(() => latest.setState(options, true));

  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    map.setState(registry);
    return () => {
      // Unless the other map has taken over already.
      if (map.getState().onPointPress === registry.onPointPress) map.setState(emptyPressRegistry);
    };
  }, [map, registry, isFocused]);
  return handlers;
};
