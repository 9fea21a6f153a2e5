import { settings } from '@libs/settings';
import { type PropsWithChildren, useEffect, useMemo } from 'react';

import { useMapStore } from '@/map/state/MapContext';
import { TripJournalContext } from '@/routes/model/TripJournal';

import { beginRoute, resolvePending } from './pendingJournal';
import { intoTrip, openFormForRoute, useNavigateToJournalFromRoute } from './useNavigateToJournalFromRoute';

/** A trip waits for one route, also while something else lies over that. What comes back has its points at once. */
const useFollowRoutes = () => {
  const map = useMapStore();
  useEffect(
    () =>
      map.subscribe((now, before) => {
        if (now.measuring && !before.measuring && now.routePoints.length === 0) beginRoute();
      }),
    [map],
  );
};

/** Lets routes reach the trip journal, where the brand has one. Below the map's state. */
export const TripJournalProvider = ({ children }: PropsWithChildren) => {
  const handOffRouteToJournal = useNavigateToJournalFromRoute();
  useFollowRoutes();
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
