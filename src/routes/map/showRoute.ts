import type { Route } from '@libs/common/records/Route';

import type { MapStore } from '@/map/state/createMapStore';

/** Selects one of the user's routes and opens its drawer. */
export const showRoute = (map: MapStore, route: Route, { isNew = false } = {}) => {
  const state = map.getState();
  state.resetDrawers(false);
  state.setUserSelectedRoute(route);
  // The tiles draw neither a hidden route nor one that waits for a signal.
  if (isNew || route.isVisible === false) state.setMeasuredLine(route.geom);
  state.setActiveDrawer({ type: 'saved-route', route });
};
