import { isConfirmed } from '@libs/common/app/askBefore';
import { ampli } from '@libs/data-access/ampli';
import { tellOfLoss } from '@libs/data-access/client/losses';
import { signedInUser, userSignsOut } from '@libs/data-access/client/session';
import { onAppStateChange } from '@libs/platform/device/appState';
import { everyInView } from '@libs/platform/device/everyInView';
import { backgroundLocation } from '@libs/platform/location/backgroundLocation';
import { randomId } from '@libs/platform/randomId';

import { createKeeper } from './createKeeper';
import { createRecording } from './createRecording';
import { forgetTrack, isJournalled } from './keptTracks';
import { isFromBefore, readTrack } from './readTrack';
import { elapsedTime, pauseLength } from './session';
import { hasStoredSession, moveOlderKeys } from './storedSession';
import { Track } from './Track';
import { recordingNotices, type TrackingConfig } from './trackingConfig';
import { reportTrackingError } from './trackingErrors';
import {
  type CleanupAction,
  cleanupGeolocationInBackground,
  prepareTrackingService,
  stopTrackingService,
  tellOfFailedStart,
} from './trackingService';

/**
 * Rises when a recording begins, goes on or ends. What was begun before that must not act after it, nor what another
 * window's recorder has begun: Android may draw a new one in the same process.
 */
let generation = 0;

const noMetrics = { pauseCount: 0, locationErrorCount: 0, wasRecovered: false };

/** Records a route: joins the rules of `reduceSession` to the phone's location service and its storage. */
export const createRecorder = (config: TrackingConfig) => {
  const recording = createRecording();
  const { now, send, measure } = recording;
  let metrics = { ...noMetrics };
  let hadPriorSession = false;
  /** No position has come since the start. */
  let isFirst = false;

  /** Getting the service ready may take a while, and a second tap must not do it again. */
  let preparing: Promise<void> | undefined;
  const alone =
    <Args extends unknown[]>(work: (...args: Args) => Promise<void>) =>
    (...args: Args) =>
      (preparing ??= work(...args).finally(() => {
        preparing = undefined;
      }));

  const captureCurrentPosition = async () => {
    const own = recording.track();
    try {
      own.add(await backgroundLocation.recordPosition());
    } catch (error) {
      console.warn('[RouteTracking] Failed to capture position:', error);
    }
  };

  const summary = () => ({
    distance_miles: now().stats.distanceMiles,
    elapsed_time_ms: elapsedTime(now(), Date.now()),
    location_error_count: metrics.locationErrorCount,
  });

  const restore = async () => {
    const stored = recording.held();
    if (!stored) return;
    if (stored.state === 'SAVING' && isJournalled(stored.routeUuid)) {
      // What was recorded from now on would get lost: the server keeps a uuid's first route.
      recording.restore(stored, new Track());
      return letGo('complete_cleanup');
    }
    // The record stays, for the next attempt.
    const track = await readTrack(stored).catch((error) => {
      reportTrackingError('recovery_fetch', error);
      throw error;
    });
    metrics = { ...noMetrics, wasRecovered: true };
    recording.restore(stored, track);
    void keeper.followUser(signedInUser());
    checkTime();

    const hasStalled = now().state === 'RECORDING' && !(await prepareTrackingService(config));
    if (hasStalled) send({ type: 'stall' });
    // The app may have ended between the pause and the service's stop.
    if (now().state !== 'RECORDING' && (await backgroundLocation.getState()).trackingMode === 1)
      stopTrackingService();
    ampli.routeTrackingRecovered({
      recovered_state: now().state === 'RECORDING' ? 'recording' : 'paused',
      coordinate_count: track.count,
      elapsed_since_started_ms: Math.max(0, Date.now() - Date.parse(stored.startedAt ?? '')),
      service_restart_succeeded: !hasStalled,
    });
    ampli.routeTrackingStarted({ start_source: 'cold_start_recovery' });
  };

  const restoreAlone = () =>
    alone(restore)().catch((error) => console.error('Failed to restore tracking state:', error));

  const startRecording = alone(async (tripUuid?: string) => {
    try {
      // One that couldn't be read when the app started would now be erased.
      await restore();
      if (now().state !== 'IDLE') return;
      if (recording.held()) throw new Error('The phone has no room to keep the track of somebody else.');
      generation += 1;
      await backgroundLocation.erasePositions();
    } catch (error) {
      console.error('Failed to make room for a new recording:', error);
      return tellOfFailedStart();
    }
    metrics = { ...noMetrics };
    isFirst = true;
    if (!(await prepareTrackingService(config, 'start'))) return;
    const owner = signedInUser() ?? null;
    send({ type: 'start', now: Date.now(), routeUuid: randomId(), owner, tripUuid });
    ampli.routeTrackingStarted({ start_source: 'fresh', had_prior_session_in_storage: hadPriorSession });
    hadPriorSession = false;
    // Under trees that can take a minute, and the recording runs already.
    void captureCurrentPosition();
  });

  const pauseRecording = async () => {
    checkTime();
    measure();
    if (!send({ type: 'pause', now: Date.now() })) return;
    metrics.pauseCount += 1;
    stopTrackingService();
    const own = generation;
    const paused = summary();
    await captureCurrentPosition();
    if (own === generation) measure();
    ampli.routeTrackingPaused(own === generation ? summary() : paused);
  };

  const resumeRecording = alone(async () => {
    if (now().state !== 'PAUSED') return;
    generation += 1;
    if (!(await prepareTrackingService(config, 'resume'))) return;
    const pause_duration_ms = pauseLength(now(), Date.now());
    // The user may have saved or discarded it meanwhile.
    if (!send({ type: 'resume', now: Date.now() })) return stopTrackingService();
    ampli.routeTrackingResumed({ pause_duration_ms });
    void captureCurrentPosition();
  });

  const end = async (action: CleanupAction) => {
    if (!send({ type: 'end' })) return;
    metrics = { ...noMetrics };
    const own = ++generation;
    await cleanupGeolocationInBackground(action, () => own === generation);
  };

  /** Saved or discarded, by its owner. */
  const letGo = (action: CleanupAction) => {
    const { routeUuid } = now();
    void end(action).then(keeper.takeBack);
    forgetTrack(routeUuid);
  };

  const discardRouteSilently = () => {
    if (now().state === 'IDLE') return;
    ampli.routeTrackingDiscarded(summary());
    letGo('discard_cleanup');
  };

  /** Whether the user has let it go. */
  const discardRoute = async () => {
    const isSure = await isConfirmed(
      'Discard Route',
      'Are you sure you want to discard this tracked route? This cannot be undone.',
      'Discard',
    );
    if (isSure) discardRouteSilently();
    return isSure;
  };

  const keeper = createKeeper({
    recording,
    restore: restoreAlone,
    preparing: () => preparing,
    end: () => end('complete_cleanup'),
    discard: discardRouteSilently,
  });

  /** After a day the phone stops by itself. The line ends where it was by then, not where the phone is now. */
  const onForgotten = () => {
    measure();
    const { routeLine, startedAt, owner } = now();
    const lastTime = Date.parse(routeLine?.properties.endTime ?? startedAt ?? '');
    if (send({ type: 'pause', now: lastTime })) tellOfLoss(recordingNotices.forgotten, owner ?? undefined);
  };
  const checkTime = () => now().state === 'RECORDING' && backgroundLocation.checkTime();

  /** Brings back what was being recorded, and listens until the returned function is called. */
  const open = () => {
    moveOlderKeys();
    hadPriorSession = hasStoredSession();
    void restoreAlone();
    void keeper.takeBack();

    // Positions redraw nothing by themselves, and nothing at all in a dry bag.
    let stopShowing = () => {};
    const followState = () => {
      stopShowing();
      if (now().state !== 'RECORDING') return;
      let shown = 0;
      stopShowing = everyInView(1000, () => {
        const { count } = recording.track();
        if (count !== shown) measure();
        shown = count;
      });
    };
    followState();

    const stops = [
      recording.session.subscribe(({ state }, before) => state !== before.state && followState()),
      onAppStateChange(checkTime),
      onAppStateChange(recording.storeAgain),
      userSignsOut.listen(() => void pauseRecording()),
      keeper.listen(),
      backgroundLocation.onPosition((location) => {
        const isOld = isFirst && isFromBefore(now().startedAt, location.timestamp);
        isFirst = false;
        if (now().state === 'RECORDING' && !isOld) recording.add(location);
      }),
      backgroundLocation.onFull(recording.tellOfFullPhone),
      backgroundLocation.onEnd(onForgotten),
      backgroundLocation.onError((error) => {
        console.warn('[RouteTracking] Location error:', error);
        if (++metrics.locationErrorCount === 1) reportTrackingError('location_stream', error);
      }),
      () => stopShowing(),
    ];
    return () => stops.forEach((stop) => stop());
  };

  return {
    config,
    session: recording.session,
    open,
    startRecording,
    pauseRecording,
    resumeRecording,
    /** False unless it is paused. */
    beginSave: () => send({ type: 'beginSave' }),
    cancelSave: () => void send({ type: 'cancelSave' }),
    completeSave: () => now().state === 'SAVING' && letGo('complete_cleanup'),
    discardRoute,
    discardRouteSilently,
    getSessionMetrics: () => ({ ...metrics }),
  };
};

export type Recorder = ReturnType<typeof createRecorder>;
