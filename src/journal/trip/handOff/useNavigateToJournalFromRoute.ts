import { navigateToDashboardJournal } from '@libs/common/app/dashboardNavigation';
import { isRefusedSoon } from '@libs/data-access/client/isRefusedSoon';
import { trackedWrite } from '@libs/data-access/client/trackedWrite';
import { setEnteredByHand } from '@libs/data-access/enteredByHand';
import { UPDATE_JOURNAL_ENTRY } from '@libs/data-access/operations/trips';

import { reportFailure } from '@/journal/trip/shared/reportFailure';
import { routeLink } from '@/journal/trip/shared/routeLink';
import type { TripJournal } from '@/routes/model/TripJournal';

import { clearPending } from './pendingJournal';

const entryPaths = { post_track: 'tracked_route', post_measure: 'measured_route' };

export const openFormForRoute = (routeUuid: string, entryPath = 'saved_route') =>
  navigateToDashboardJournal({ screen: 'JournalForm', params: { mode: 'post-track', routeUuid, entryPath } });

export const intoTrip = (route: Parameters<typeof routeLink>[0], uuid: string) => {
  // The trip's page may not be open to see it, as after a restart.
  setEnteredByHand(uuid, { isOutdated: true });
  return trackedWrite(
    UPDATE_JOURNAL_ENTRY,
    { uuid, ...routeLink(route) },
    { allowNulls: true, refusedText: "The route is saved, but couldn't be added to that trip." },
  );
};

/** Takes a new route to the trip that it was made for, or else into the form of a new trip. */
const handOffRouteToJournal: TripJournal['handOffRouteToJournal'] = async (
  routeUuid,
  { source, entryPath, trip } = {},
) => {
  if (source !== 'post_track') clearPending();
  if (trip) {
    trip.answered.catch((error) =>
      reportFailure('update', error, trip.uuid, 'Pending-journal route attach failed'),
    );
    if (!(await isRefusedSoon(trip.answered)))
      return navigateToDashboardJournal({
        screen: 'JournalDetail',
        params: { entryUuid: trip.uuid, source: source ?? 'post_track' },
      });
  }
  return openFormForRoute(routeUuid, entryPath ?? (source && entryPaths[source]));
};
export const useNavigateToJournalFromRoute = () => handOffRouteToJournal;
