import { Route } from '@libs/common/records/Route';
import { hapticImpact } from '@libs/platform/device/haptics';
import { bbox } from '@turf/bbox';
import type { Feature, LineString } from 'geojson';

import { RouteVisibilityId } from '@/map/state/catalogues/userContentVisibilities';
import { getSafeSnapIndex } from '@/map/state/drawerConfig';
import type { PressSteps } from '@/map/state/pressSteps';
import { middleOf, verticesOf } from '@/routes/model/curatedRoute';

import type { PressHost } from './PressHost';

export const createLinePresses = ({ map, layers, options }: PressHost, steps: PressSteps) => ({
  /** One of the user's own. Hidden ones are drawn, but not opened. */
  onRoutePress: (tapped: Feature<LineString> | Route) => {
    if (steps.isIgnored() || steps.giveToWork()) return;
    const state = map.getState();
    layers.getState().setUgcVisibilities((current) => ({ ...current, [RouteVisibilityId]: true }));
    if (!state.editRoute) state.resetDrawers(false);
    const route = 'geometry' in tapped ? Route.fromGeoJSON(tapped) : tapped;
    hapticImpact();
    state.setUserSelectedRoute(route);
    if (route.isVisible !== true) {
      state.setMeasuredLine({ type: 'Feature', geometry: route.geom, properties: {} });
      options().services.snapToIndex(getSafeSnapIndex('saved-route', 2));
      return;
    }
    void state.flyToPoint(middleOf(verticesOf(route.geom)));
    steps.logMapQuery({ id: route.id, name: route.title, type: 'user_route' });
    state.setActiveDrawer({ type: 'saved-route', route });
  },

  onTrailPress: (trail: Feature) => {
    if (steps.isIgnored() || steps.giveToWork()) return;
    const { services } = options();
    map.getState().resetDrawers(false);
    hapticImpact();
    services.fitCameraToBox(bbox(trail));
    map.getState().setActiveDrawer({ type: 'trail', trail });
    services.snapToIndex(getSafeSnapIndex('trail', 2));
  },
});

export type LinePresses = ReturnType<typeof createLinePresses>;
