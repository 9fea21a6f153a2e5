import { Route } from '@libs/common/records/Route';
import { DefaultToast } from '@libs/ui/toasts';

import { RouteVisibilityId } from '@/map/state/catalogues/userContentVisibilities';
import type { MapFeature } from '@/map/state/mapFeature';
import { hasBegunElse } from '@/map/state/showPending';
import { closeUnlessWorking } from '@/map/state/work';
import { startMeasuringMode, startRouteMeasuring } from '@/routes/measure/startMeasuring';
import { middleOf, verticesOf } from '@/routes/model/curatedRoute';

import { showRoute } from './showRoute';
import {
  onDismissOverlays,
  onStopTrackingForQuickAction,
  onTrackRoute,
  useTrackingOverlayState,
} from './trackingOverlayState';

/** What other screens and links may ask of the map about routes. */
export const routesOnMap: MapFeature = {
  params: {
    selectedRoute: (given, { map, layers, params, showToast }) => {
      const route = 'geometry' in given ? Route.fromGeoJSON(given) : given;
      onDismissOverlays();
      layers.getState().setUgcVisibilities((current) => ({ ...current, [RouteVisibilityId]: true }));
      showRoute(map, route);
      if (params.editRoute) {
        map.getState().setActiveDrawer({ type: 'route-form', isEditing: true, route });
        showToast(<DefaultToast>Edit your route</DefaultToast>, 4000);
      }
      return map.getState().flyToPoint(middleOf(verticesOf(route.geom)));
    },
    selectedCuratedRoute: (route, { map }) => {
      const [start] = verticesOf(route.geometry);
      const state = map.getState();
      state.resetDrawers(false);
      state.setSelectedWaterBodyRoute(route);
      state.setActiveDrawer({ type: 'waterbody-route', route });
      return start && state.flyToPoint(start, 12);
    },
    startMeasuring: (_yes, request) => startRouteMeasuring(request),
    openTrackingOverlay: (_yes, { map, params }) => {
      map.getState().resetDrawers(false);
      const before = map.getState();
      onTrackRoute(params.pendingJournalUuid);
      // Begun or not: what the user was making is back once the start screen, and what came over it, has gone.
      const stop = useTrackingOverlayState.subscribe(({ visible }) => {
        if (visible) return;
        stop();
        if (!hasBegunElse(before, map.getState())) map.getState().resetDrawers();
      });
    },
  },
  linkWords: {
    measure: (request) => {
      request.map.getState().resetDrawers(false);
      startMeasuringMode(request);
    },
    quickaction: async ({ map }) => {
      if (!(await onStopTrackingForQuickAction())) return;
      closeUnlessWorking(map);
      map.getState().setMapToolsFabOpenRequest((count) => count + 1);
    },
  },
};
