import type { Route } from '@libs/common/records/Route';

import type { MapStore } from '@/map/state/createMapStore';

/** Selects one of the user's routes and opens its drawer. */
export const showRoute = (map: MapStore, route: Route) => {
  const state = map.getState();
  state.resetDrawers(false);
  state.setUserSelectedRoute(route);
  // Its layer leaves a hidden route out.
  if (route.isVisible === false) state.setMeasuredLine(route.geom);
  state.setActiveDrawer({ type: 'saved-route', route });
};
