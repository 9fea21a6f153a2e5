import { navigateToDashboardJournal } from '@libs/common/app/dashboardNavigation';
import { navigate } from '@libs/common/app/navigationRef';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useMapStore } from '@/map/state/MapContext';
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
  }, [map, isActive]);

  useEffect(() => {
    useTrackingOverlayState.setState({ recorder });
    return () => useTrackingOverlayState.setState({ visible: false }, true);
  }, [recorder]);

  const close = () => {
    onDismissOverlays();
    journal?.clearPending();
  };
  const onEnded = useEffectEvent(close);
  const wasActive = useRef(isActive);
  useEffect(() => {
    // Later than the hand-over of a saved route, which still has to read which trip waits for it.
    if (wasActive.current && !isActive) setTimeout(onEnded);
    wasActive.current = isActive;
  }, [isActive]);

  return (
    <TrackingOverlay
      visible={visible}
      onClose={close}
      onTrackingStarted={() => {
        // The second of two quick taps on the button would land on the map.
        map.getState().suppressDrawerOpens();
        if (pendingJournalUuid) journal?.setPending(pendingJournalUuid);
        else journal?.clearPending();
        if (recorder.session.getState().state !== 'IDLE') onDismissOverlays();
      }}
      onRouteSaved={(route) => handOver(route, 'post_track')}
      onPausedCardCover={map.getState().setPausedCardCover}
      onNavigateToRoutes={openRoutesList}
      onNavigateToJournal={journal && (() => navigateToDashboardJournal({ screen: 'JournalList' }))}
    />
  );
};
