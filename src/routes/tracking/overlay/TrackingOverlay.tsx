import { useApolloClient } from '@apollo/client/react';
import { timeSince } from '@libs/platform/pause';
import { captureException } from '@libs/platform/services/crashReports';
import { ToastContext } from '@libs/ui/toasts';
import { useContext, useRef } from 'react';

import type { RouteTrip, TripJournal } from '@/routes/model/TripJournal';
import { ROUTE_FAILED_TEXT } from '@/routes/routeSaveEvents';
import { saveTrack, type TrackedRoute } from '@/routes/tracking/saveTrack';
import { recordingNotices } from '@/routes/tracking/trackingConfig';
import { useRecorder, useTrackingSession } from '@/routes/tracking/TrackingProvider';

import { PausedCard } from './PausedCard';
import { RecordingView } from './RecordingView';
import { StartScreen } from './StartScreen';

const SECOND_TAP_MS = 400;

interface Props {
  /** Of the start screen. A recording always shows. */
  visible: boolean;
  /** The trip that the next recording is for. */
  tripUuid?: string;
  onClose: () => void;
  onTrackingStarted?: () => void;
  intoTrip?: TripJournal['intoTrip'];
  onRouteSaved: (route: TrackedRoute, trip?: RouteTrip) => void | Promise<void>;
  onPausedCardCover?: (height: number) => void;
  onNavigateToRoutes: () => void;
  onNavigateToJournal?: () => void;
}

/** Over the map: starts, pauses and saves a recording. */
export const TrackingOverlay = ({
  visible,
  tripUuid,
  onClose,
  onTrackingStarted,
  intoTrip,
  onRouteSaved,
  onPausedCardCover,
  ...ways
}: Props) => {
  const client = useApolloClient();
  const { toastRef } = useContext(ToastContext);
  const recorder = useRecorder();
  const state = useTrackingSession((session) => session.state);

  const pausedAt = useRef(0);
  const handlePause = () => {
    pausedAt.current = Date.now();
    void recorder.pauseRecording();
  };
  const handleDiscard = () => {
    // Its button appears where that of the pause was, under the second of two quick taps.
    if (timeSince(pausedAt.current) > SECOND_TAP_MS) void recorder.discardRoute();
  };
  const handleStart = async () => {
    await recorder.startRecording(tripUuid);
    onTrackingStarted?.();
  };
  const handleSave = async () => {
    const saved = await saveTrack(client, recorder, intoTrip);
    if (!saved) return;
    for (const text of [ROUTE_FAILED_TEXT, ...Object.values(recordingNotices)])
      toastRef.current?.clearNotices(text);
    await onRouteSaved(saved.route, saved.trip);
  };
  const shortcut = (isOffered: boolean, go?: () => void) =>
    isOffered && go
      ? () => {
          onClose();
          go();
        }
      : undefined;

  if (state === 'RECORDING') return <RecordingView onPause={handlePause} />;
  if (state !== 'IDLE')
    return (
      <PausedCard
        isSaving={state === 'SAVING'}
        onResume={() => void recorder.resumeRecording().then(onTrackingStarted)}
        // What fails here is the hand-over. The route is saved, and the user mustn't hear otherwise.
        onSave={() => void handleSave().catch(captureException)}
        onDiscard={handleDiscard}
        onCover={onPausedCardCover}
      />
    );
  if (!visible) return null;
  return (
    <StartScreen
      onClose={onClose}
      onStart={() => void handleStart().catch(captureException)}
      onRoutes={shortcut(recorder.config.showSavedRoutesCTAInOverlay, ways.onNavigateToRoutes)}
      onJournal={shortcut(recorder.config.showJournalCTAInOverlay, ways.onNavigateToJournal)}
    />
  );
};
