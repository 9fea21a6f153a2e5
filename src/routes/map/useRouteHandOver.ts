import type { Route } from '@libs/common/records/Route';

import { useMapStore } from '@/map/state/MapContext';
import { type RouteTrip, useTripJournal } from '@/routes/model/TripJournal';

import { showRoute } from './showRoute';

/** Where a route goes once it is recorded or measured: into a trip, or else into its drawer. */
export const useRouteHandOver = () => {
  const map = useMapStore();
  const journal = useTripJournal();
  return async (route: Route & { uuid: string }, source: 'post_track' | 'post_measure', trip?: RouteTrip) => {
    if (journal) await journal.handOffRouteToJournal(route.uuid, { source, trip });
    else showRoute(map, route);
  };
};
