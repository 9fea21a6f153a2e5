import { useEffect, useState } from 'react';
import { createStore } from 'zustand';

import { canOpen } from '@/map/drawers/resolution/drawerTable';
import { useMapStore } from '@/map/state/MapContext';
import { useMapLayersStore } from '@/map/state/MapLayersContext';

import { createPressHandlers } from './createPressHandlers';
import type { PressOptions } from './PressHost';

/**
 * What taps on the map do. The handlers stay the same for the screen's life, so that no layer is drawn again
 * because of them. Links and lists open things through the map's state, which gets the same handlers.
 */
export const useMapPressHandlers = (options: PressOptions) => {
  const map = useMapStore();
  const layers = useMapLayersStore();
  const [{ latest, handlers }] = useState(() => {
    const store = createStore(() => options);
    return {
      latest: store,
      handlers: createPressHandlers({ map, layers, canOpen, options: store.getState }),
    };
  });
  useEffect(() => latest.setState(options, true));

  useEffect(() => {
    const state = map.getState();
    state.setOnWaypointPress(handlers.onMyPlacePress);
    state.setOnWaterbodyPress(handlers.onMapWaterPress);
    state.setOnPointPress(handlers.onPointPress);
    state.setOnFlowSitePress(handlers.onFlowSitePress);
    state.setOnTideStationPress(handlers.onTideStationPress);
  }, [map, handlers]);
  return handlers;
};
