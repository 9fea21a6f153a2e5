import { settings } from '@libs/settings';
import { type PropsWithChildren, useEffect, useMemo } from 'react';

import { useMapStore } from '@/map/state/MapContext';
import { TripJournalContext } from '@/routes/model/TripJournal';

import { clearPending, resolvePending } from './pendingJournal';
import { intoTrip, openFormForRoute, useNavigateToJournalFromRoute } from './useNavigateToJournalFromRoute';

/** A trip waits for a measured route only while the tool is open: the next route may be for something else. */
const useEndWaitingWithMeasuring = () => {
  const map = useMapStore();
  useEffect(
    () =>
      map.subscribe((now, before) => {
        if (now.measuring || !before.measuring) return;
        // A saved route is handed over just after the tool closes, and a restart of the tool opens it again.
        setTimeout(() => {
          if (!map.getState().measuring) clearPending();
        });
      }),
    [map],
  );
};

/** Lets routes reach the trip journal, where the brand has one. Below the map's state. */
export const TripJournalProvider = ({ children }: PropsWithChildren) => {
  const handOffRouteToJournal = useNavigateToJournalFromRoute();
  useEndWaitingWithMeasuring();
  const journal = useMemo(
    () => ({
      waitingTrip: resolvePending,
      intoTrip,
      handOffRouteToJournal,
      navigateToJournalForm: openFormForRoute,
    }),
    [handOffRouteToJournal],
  );
  return (
    <TripJournalContext value={settings.brand.journal === 'trips' ? journal : undefined}>
      {children}
    </TripJournalContext>
  );
};
