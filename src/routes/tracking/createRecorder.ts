import { isConfirmed } from '@libs/common/app/askBefore';
import { ampli } from '@libs/data-access/ampli';
import { givenUpWrites } from '@libs/data-access/client/giveUp';
import type { PersistedOperation } from '@libs/data-access/client/journal';
import { tellOfLoss } from '@libs/data-access/client/losses';
import {
  deletedAccounts,
  onSignedInUserChange,
  signedInUser,
  userSignsOut,
} from '@libs/data-access/client/session';
import { onAppStateChange } from '@libs/platform/device/appState';
import { everyInView } from '@libs/platform/device/everyInView';
import { backgroundLocation } from '@libs/platform/location/backgroundLocation';
import { randomId } from '@libs/platform/randomId';
import { createStore } from 'zustand/vanilla';

import { forgetTrack, keepTrack, keptTracks, refusedTrackOf, sessionOf, trackOf } from './keptTracks';
import { belongsTo, readTrack } from './readTrack';
import { elapsedTime, INITIAL_STATE, pauseLength, reduceSession, type TrackingEvent } from './session';
import { hasStoredSession, moveOlderKeys, readStoredSession, storeSession } from './storedSession';
import { locationsAlong, Track } from './Track';
import type { TrackingConfig } from './trackingConfig';
import { reportTrackingError } from './trackingErrors';
import {
  type CleanupAction,
  cleanupGeolocationInBackground,
  prepareTrackingService,
  stopTrackingService,
} from './trackingService';

const FULL =
  'Your phone is full. This route is lost if the app closes before you save it. Free up some space.';
const FORGOTTEN = 'Your recording was paused after 24 hours. The route is on the map, for you to save.';

const noMetrics = { pauseCount: 0, locationErrorCount: 0, wasRecovered: false };

/** Records a route: joins the rules of `reduceSession` to the phone's location service and its storage. */
export const createRecorder = (config: TrackingConfig) => {
  const session = createStore(() => INITIAL_STATE);
  const now = session.getState;
  let track = new Track();
  let metrics = { ...noMetrics };
  let hadPriorSession = false;
  let isStored = true;
  /** Once for each recording. */
  let isFullTold = false;
  /** Rises when a recording begins, goes on or ends. What was begun before that must not act after it. */
  let generation = 0;

  /** The recording goes on: it can still be saved. */
  const tellOfFullPhone = (owner = now().owner) => {
    if (!isFullTold) tellOfLoss(FULL, owner ?? undefined);
    isFullTold = true;
  };
  const store = (next = now()) => {
    try {
      storeSession(next);
      isStored = true;
    } catch {
      isStored = false;
      tellOfFullPhone(next.owner);
    }
  };

  /** Whether the rules allowed it. It is stored before anybody sees it. */
  const send = (event: TrackingEvent) => {
    const next = reduceSession(now(), event);
    if (next === now()) return false;
    if (event.type !== 'measure') store(next);
    session.setState(next, true);
    return true;
  };
  const measure = () => send({ type: 'measure', ...track.read() });

  /** Getting the service ready may take a while, and a second tap must not do it again. */
  let preparing: Promise<void> | undefined;
  const alone =
    <Args extends unknown[]>(work: (...args: Args) => Promise<void>) =>
    (...args: Args) =>
      (preparing ??= work(...args).finally(() => {
        preparing = undefined;
      }));

  const captureCurrentPosition = async () => {
    const own = track;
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
    const stored = readStoredSession();
    if (!stored || now().state !== 'IDLE') return;
    try {
      track = await readTrack(stored);
    } catch (error) {
      // The record stays, for the next attempt.
      console.error('Failed to fetch locations during recovery:', error);
      reportTrackingError('recovery_fetch', error);
      return;
    }
    metrics = { ...noMetrics, wasRecovered: true };
    send({ type: 'restore', session: { ...stored, ...track.read() } });
    followUser(signedInUser());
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

  /** A track that was kept for its owner is the paused recording again, as soon as there is no other. */
  const takeBack = async () => {
    await preparing?.catch(() => undefined);
    const kept = keptTracks().find(({ owner }) => owner === signedInUser());
    if (!kept || now().state !== 'IDLE' || hasStoredSession()) return;
    // Those of a later recording would join it at the next start.
    await backgroundLocation.erasePositions().catch(console.warn);
    if (preparing || now().state !== 'IDLE') return;
    track = new Track();
    for (const location of locationsAlong(kept)) track.add(location);
    send({ type: 'restore', session: { ...sessionOf(kept), ...track.read() } });
  };

  const onGivenUp = (operation: PersistedOperation) => {
    const refused = refusedTrackOf(operation);
    if (!refused) return;
    if (refused.uuid === now().routeUuid) return void send({ type: 'cancelSave' });
    keepTrack(refused);
    tellOfLoss('Your recording is kept, and comes back on the map.', refused.owner);
    queueMicrotask(() => {
      // A full phone has room for it only now that the journal has let it go.
      keepTrack(refused);
      void takeBack();
    });
  };

  const startRecording = alone(async (tripUuid?: string) => {
    // One that couldn't be read when the app started would now be erased.
    await restore();
    if (now().state !== 'IDLE') return;
    generation += 1;
    await backgroundLocation.erasePositions();
    track = new Track();
    metrics = { ...noMetrics };
    isFullTold = false;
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
    track = new Track();
    metrics = { ...noMetrics };
    const own = ++generation;
    await cleanupGeolocationInBackground(action, () => own === generation);
  };

  /** Saved or discarded, by its owner. */
  const letGo = (action: CleanupAction) => {
    const { routeUuid } = now();
    void end(action).then(takeBack);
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

  /** Nobody but its owner ends a track: while somebody else uses the phone, it is kept for them. */
  const followUser = async (user: string | null | undefined) => {
    const { owner } = now();
    if (!user || !owner || user === owner) return;
    measure();
    send({ type: 'pause', now: Date.now() });
    const own = trackOf(now());
    const isKept = !own || keepTrack(own);
    await end('complete_cleanup');
    // A full phone may have room for it once the positions are gone.
    if (!isKept && !keepTrack(own))
      tellOfLoss(
        'Your phone was full when somebody else signed in. The route that you had not saved is lost.',
        owner,
      );
  };

  /** Nobody can come back for them. */
  const forgetTracksOf = (user: string) => {
    for (const { uuid, owner } of keptTracks()) if (owner === user) forgetTrack(uuid);
    if (now().owner === user) discardRouteSilently();
  };

  /** After a day the phone stops by itself. The line ends where it was by then, not where the phone is now. */
  const onForgotten = () => {
    measure();
    const { routeLine, startedAt, owner } = now();
    const lastTime = Date.parse(routeLine?.properties.endTime ?? startedAt ?? '');
    if (send({ type: 'pause', now: lastTime })) tellOfLoss(FORGOTTEN, owner ?? undefined);
  };
  const checkTime = () => now().state === 'RECORDING' && backgroundLocation.checkTime();

  /** Brings back what was being recorded, and listens until the returned function is called. */
  const open = () => {
    moveOlderKeys();
    hadPriorSession = hasStoredSession();
    void alone(restore)().catch((error) => console.error('Failed to restore tracking state:', error));
    void takeBack();

    // Positions redraw nothing by themselves, and nothing at all in a dry bag.
    let stopShowing = () => {};
    const followState = () => {
      stopShowing();
      if (now().state !== 'RECORDING') return;
      let shown = 0;
      stopShowing = everyInView(1000, () => {
        if (track.count !== shown) measure();
        shown = track.count;
      });
    };
    followState();

    const stops = [
      session.subscribe(({ state }, before) => state !== before.state && followState()),
      onAppStateChange(checkTime),
      userSignsOut.listen(() => void pauseRecording()),
      deletedAccounts.listen(forgetTracksOf),
      onSignedInUserChange((user) => void followUser(user).then(takeBack)),
      givenUpWrites.listen(onGivenUp),
      backgroundLocation.onPosition((location) => {
        if (now().state !== 'RECORDING' || !belongsTo(now().startedAt)(location)) return;
        track.add(location);
        if (!isStored) store();
      }),
      backgroundLocation.onFull(() => now().state !== 'IDLE' && tellOfFullPhone()),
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
    session,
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
