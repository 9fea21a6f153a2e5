import { navigateToDashboardJournal } from '@libs/common/app/dashboardNavigation';
import { navigate } from '@libs/common/app/navigationRef';
import { useEffect, useRef } from 'react';

import { useMapStore } from '@/map/state/MapContext';
import { hasBegunElse } from '@/map/state/showPending';
import { useTripJournal } from '@/routes/model/TripJournal';
import { TrackingOverlay } from '@/routes/tracking/overlay/TrackingOverlay';
import { useRecorder, useTrackingSession } from '@/routes/tracking/TrackingProvider';

import { onDismissOverlays, useTrackingOverlayState } from './trackingOverlayState';
import { useRouteHandOver } from './useRouteHandOver';

const openRoutesList = () =>
  navigate('Dashboard', { screen: 'Saved', params: { screen: 'RoutesList', pop: true, initial: false } });

/** Lies over the main map, and joins it, the recorder and the trip journal. */
export const MapTracking = () => {
  const map = useMapStore();
  const recorder = useRecorder();
  const journal = useTripJournal();
  const handOver = useRouteHandOver();
  const { visible, pendingJournalUuid } = useTrackingOverlayState();
  const isActive = useTrackingSession(({ state }) => state !== 'IDLE');
  useEffect(() => {
    map.getState().setIsTrackingActive(isActive);
    if (!isActive) map.getState().setLiveCoords(null);
    // A route that the server has refused is the paused recording again, which its drawer would hide.
    const { activeDrawer, resetDrawers } = map.getState();
    const { routeUuid } = recorder.session.getState();
    if (isActive && activeDrawer?.type === 'saved-route' && activeDrawer.route.uuid === routeUuid)
      resetDrawers();
  }, [map, recorder, isActive]);

  useEffect(() => {
    useTrackingOverlayState.setState({ recorder });
    return () => useTrackingOverlayState.setState({ visible: false }, true);
  }, [recorder]);

  // The start screen would cover what a link opens.
  useEffect(
    () =>
      map.subscribe((now, before) => {
        if (useTrackingOverlayState.getState().visible && hasBegunElse(before, now)) onDismissOverlays();
      }),
    [map],
  );

  const wasActive = useRef(isActive);
  useEffect(() => {
    if (wasActive.current && !isActive) onDismissOverlays();
    wasActive.current = isActive;
  }, [isActive]);

  return (
    <TrackingOverlay
      visible={visible}
      tripUuid={pendingJournalUuid}
      onClose={onDismissOverlays}
      onTrackingStarted={() => {
        // The second of two quick taps on the button would land on the map.
        map.getState().suppressDrawerOpens();
        if (recorder.session.getState().state !== 'IDLE') onDismissOverlays();
      }}
      intoTrip={journal?.intoTrip}
      onRouteSaved={(route, trip) => handOver(route, 'post_track', trip)}
      onPausedCardCover={map.getState().setPausedCardCover}
      onNavigateToRoutes={openRoutesList}
      onNavigateToJournal={journal && (() => navigateToDashboardJournal({ screen: 'JournalList' }))}
    />
  );
};
