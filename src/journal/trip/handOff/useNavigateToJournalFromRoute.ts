import { useApolloClient } from '@apollo/client/react';
import { navigateToDashboardJournal } from '@libs/common/app/dashboardNavigation';
import { isRefusedSoon } from '@libs/data-access/client/isRefusedSoon';
import { useTrackedWrite } from '@libs/data-access/client/trackedWrite';
import { setEnteredByHand } from '@libs/data-access/enteredByHand';
import { ROUTE_FRAGMENT } from '@libs/data-access/operations/routes';
import { UPDATE_JOURNAL_ENTRY } from '@libs/data-access/operations/trips';
import { useCallback } from 'react';

import { reportFailure } from '@/journal/trip/shared/reportFailure';
import { routeLink } from '@/journal/trip/shared/routeLink';
import type { TripJournal } from '@/routes/model/TripJournal';

import { clearPending, resolvePending } from './pendingJournal';

const entryPaths = { post_track: 'tracked_route', post_measure: 'measured_route' };

export const openFormForRoute = (routeUuid: string, entryPath = 'saved_route') =>
  navigateToDashboardJournal({ screen: 'JournalForm', params: { mode: 'post-track', routeUuid, entryPath } });

/** Takes a new route into the trip that it was made for, or else into the form of a new trip. */
export const useNavigateToJournalFromRoute = (): TripJournal['handOffRouteToJournal'] => {
  const client = useApolloClient();
  const update = useTrackedWrite(UPDATE_JOURNAL_ENTRY);
  return useCallback(
    async (routeUuid, { source, entryPath, tripUuid } = {}) => {
      const uuid = source === 'post_track' ? tripUuid : resolvePending();
      if (source !== 'post_track') clearPending();
      if (uuid) {
        const from = { __typename: 'Route', uuid: routeUuid } as const;
        // Without a signal the route is only expected so far.
        const route = client.cache.readFragment({ fragment: ROUTE_FRAGMENT, from }, true);
        const attach = async () =>
          update(
            { uuid, ...(route ? routeLink(route) : { routeUuids: [routeUuid] }) },
            { allowNulls: true, refusedText: "The route is saved, but couldn't be added to that trip." },
          ).answered;
        const attached = attach();
        // The trip's page may not be open to see it, as after a restart.
        setEnteredByHand(uuid, { isOutdated: true });
        attached.catch((error) =>
          reportFailure('update', error, uuid, 'Pending-journal route attach failed'),
        );
        if (!(await isRefusedSoon(attached)))
          return navigateToDashboardJournal({
            screen: 'JournalDetail',
            params: { entryUuid: uuid, source: source ?? 'post_track' },
          });
      }
      return openFormForRoute(routeUuid, entryPath ?? (source && entryPaths[source]));
    },
    [client, update],
  );
};
