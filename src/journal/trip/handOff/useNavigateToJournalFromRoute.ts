import { navigateToDashboardJournal } from '@libs/common/app/dashboardNavigation';
import { useTrackedWrite } from '@libs/data-access/client/trackedWrite';
import { UPDATE_JOURNAL_ENTRY } from '@libs/data-access/operations/trips';
import { isOnline } from '@libs/platform/network/connectivity';
import { within } from '@libs/platform/pause';
import { useCallback } from 'react';

import { reportFailure } from '@/journal/trip/shared/reportFailure';
import type { TripJournal } from '@/routes/model/TripJournal';

import { clearPending, resolvePending } from './pendingJournal';

/** With a good signal a refusal comes within this, and the route gets a new trip instead. */
const PATIENCE_MS = 2000;

const entryPaths = { post_track: 'tracked_route', post_measure: 'measured_route' };

export const openFormForRoute = (routeUuid: string, entryPath = 'saved_route') =>
  navigateToDashboardJournal({ screen: 'JournalForm', params: { mode: 'post-track', routeUuid, entryPath } });

/** Takes a new route into the trip that waits for one, or else into the form of a new trip. */
export const useNavigateToJournalFromRoute = (): TripJournal['handOffRouteToJournal'] => {
  const update = useTrackedWrite(UPDATE_JOURNAL_ENTRY);
  return useCallback(
    async (routeUuid, { source, entryPath } = {}) => {
      const uuid = resolvePending();
      if (uuid) {
        clearPending();
        const attach = async () =>
          update(
            { uuid, routeUuids: [routeUuid] },
            { allowNulls: true, refusedText: "The route is saved, but couldn't be added to that trip." },
          ).answered;
        const hasFailed = attach().then(
          () => false,
          (error) => {
            reportFailure('update', error, uuid, 'Pending-journal route attach failed');
            return true;
          },
        );
        if (!(await within(isOnline() ? PATIENCE_MS : 0, hasFailed)))
          return navigateToDashboardJournal({
            screen: 'JournalDetail',
            params: { entryUuid: uuid, source: source ?? 'post_track' },
          });
      }
      return openFormForRoute(routeUuid, entryPath ?? (source && entryPaths[source]));
    },
    [update],
  );
};
