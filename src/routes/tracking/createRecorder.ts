import { isConfirmed } from '@libs/common/app/askBefore';
import { ampli } from '@libs/data-access/ampli';
import { givenUpWrites } from '@libs/data-access/client/giveUp';
import type { PersistedOperation } from '@libs/data-access/client/journal';
import { tellOfLoss } from '@libs/data-access/client/losses';
import { onSignedInUserChange, signedInUser } from '@libs/data-access/client/session';
import { backgroundLocation } from '@libs/platform/location/backgroundLocation';
import { randomId } from '@libs/platform/randomId';
import { createStore } from 'zustand/vanilla';

import { forgetRefusedTrack, keepRefusedTrack, refusedTracks, sessionOf, trackOf } from './refusedTracks';
import { elapsedTime, INITIAL_STATE, pauseLength, reduceSession, type TrackingEvent } from './session';
import { hasStoredSession, moveOlderKeys, readStoredSession, storeSession } from './storedSession';
import { locationsAlong, Track, type TrackLocation } from './Track';
import type { TrackingConfig } from './trackingConfig';
import { reportTrackingError } from './trackingErrors';
import {
  type CleanupAction,
  cleanupGeolocationInBackground,
  prepareTrackingService,
  stopTrackingService,
} from './trackingService';

/** The phone's first position may be one that it found a moment before the start. */
const LEAD_MS = 30_000;
const TICK_MS = 1000;

const belongsTo = (startedAt: string | null) => {
  const earliest = Date.parse(startedAt ?? '') - LEAD_MS;
  return ({ sample, timestamp }: TrackLocation) => !sample && Date.parse(timestamp) >= earliest;
};

const noMetrics = { pauseCount: 0, locationErrorCount: 0, wasRecovered: false };

/** Records a route: joins the rules of `reduceSession` to the phone's location service and its storage. */
export const createRecorder = (config: TrackingConfig) => {
  const session = createStore(() => INITIAL_STATE);
  const now = session.getState;
  let track = new Track();
  let metrics = { ...noMetrics };
  let hadPriorSession = false;
  /** Rises when a recording begins, goes on or ends. What was begun before that must not act after it. */
  let generation = 0;

  /** Whether the rules allowed it. It is stored before anybody sees it. */
  const send = (event: TrackingEvent) => {
    const next = reduceSession(now(), event);
    if (next === now()) return false;
    if (event.type !== 'measure') storeSession(next);
    session.setState(next, true);
    return true;
  };
  const measure = () => send({ type: 'measure', ...track.read() });

  /** Getting the service ready may take a while, and a second tap must not do it again. */
  let preparing: Promise<void> | undefined;
  const alone = (work: () => Promise<void>) => () =>
    (preparing ??= work().finally(() => {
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
    let locations: TrackLocation[];
    try {
      locations = await backgroundLocation.getPositions();
    } catch (error) {
      // The record stays, for the next attempt.
      console.error('Failed to fetch locations during recovery:', error);
      reportTrackingError('recovery_fetch', error);
      return;
    }
    track = new Track();
    const refused = refusedTracks().find(({ uuid }) => uuid === stored.routeUuid);
    for (const location of refused ? locationsAlong(refused) : []) track.add(location);
    for (const location of locations.filter(belongsTo(stored.startedAt))) track.add(location);
    metrics = { ...noMetrics, wasRecovered: true };
    send({ type: 'restore', session: { ...stored, ...track.read() } });
    followUser(signedInUser());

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

  /** A recording whose route the server has refused is the paused one again, as soon as there is no other. */
  const takeBack = async () => {
    await preparing?.catch(() => undefined);
    const refused = refusedTracks().find(({ owner }) => owner === signedInUser());
    if (!refused || now().state !== 'IDLE' || hasStoredSession()) return;
    // Those of a later recording would join it at the next start.
    await backgroundLocation.erasePositions().catch(console.warn);
    if (preparing || now().state !== 'IDLE') return;
    track = new Track();
    for (const location of locationsAlong(refused)) track.add(location);
    send({ type: 'restore', session: { ...sessionOf(refused), ...track.read() } });
  };

  const onGivenUp = (operation: PersistedOperation) => {
    const refused = trackOf(operation);
    if (!refused) return;
    if (refused.uuid === now().routeUuid) return void send({ type: 'cancelSave' });
    keepRefusedTrack(refused);
    tellOfLoss('Your recording is kept, and comes back on the map.', refused.owner);
    queueMicrotask(() => {
      // A full phone has room for it only now that the journal has let it go.
      keepRefusedTrack(refused);
      void takeBack();
    });
  };

  const startRecording = alone(async () => {
    // One that couldn't be read when the app started would now be erased.
    await restore();
    if (now().state !== 'IDLE') return;
    generation += 1;
    await backgroundLocation.erasePositions();
    track = new Track();
    metrics = { ...noMetrics };
    if (!(await prepareTrackingService(config, 'start'))) return;
    send({ type: 'start', now: Date.now(), routeUuid: randomId(), owner: signedInUser() ?? null });
    ampli.routeTrackingStarted({ start_source: 'fresh', had_prior_session_in_storage: hadPriorSession });
    hadPriorSession = false;
    // Under trees that can take a minute, and the recording runs already.
    void captureCurrentPosition();
  });

  const pauseRecording = async () => {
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

  const end = (action: CleanupAction) => {
    const { routeUuid } = now();
    if (!send({ type: 'end' })) return;
    forgetRefusedTrack(routeUuid);
    track = new Track();
    metrics = { ...noMetrics };
    const own = ++generation;
    void cleanupGeolocationInBackground(action, () => own === generation).then(takeBack);
  };

  const discardRouteSilently = () => {
    if (now().state === 'IDLE') return;
    ampli.routeTrackingDiscarded(summary());
    end('discard_cleanup');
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

  /** A session that runs out must not cost the day's track: it waits for its user, and nobody else gets it. */
  const followUser = (user: string | null | undefined) => {
    const { owner } = now();
    if (user === null) void pauseRecording();
    if (!user || !owner || user === owner) return;
    tellOfLoss('The route that you had not saved was discarded when somebody else signed in.', owner);
    discardRouteSilently();
  };

  /** Brings back what was being recorded, and listens until the returned function is called. */
  const open = () => {
    moveOlderKeys();
    hadPriorSession = hasStoredSession();
    void alone(restore)().catch((error) => console.error('Failed to restore tracking state:', error));
    void takeBack();

    // Positions redraw nothing by themselves.
    let timer: ReturnType<typeof setInterval> | undefined;
    let shown = 0;
    const tick = () => {
      if (track.count !== shown) measure();
      shown = track.count;
    };
    const followState = () => {
      clearInterval(timer);
      shown = 0;
      if (now().state === 'RECORDING') timer = setInterval(tick, TICK_MS);
    };
    followState();

    const stops = [
      session.subscribe(({ state }, before) => state !== before.state && followState()),
      onSignedInUserChange(followUser),
      onSignedInUserChange(() => void takeBack()),
      givenUpWrites.listen(onGivenUp),
      backgroundLocation.onPosition((location) => {
        if (now().state === 'RECORDING' && belongsTo(now().startedAt)(location)) track.add(location);
      }),
      backgroundLocation.onError((error) => {
        console.warn('[RouteTracking] Location error:', error);
        if (++metrics.locationErrorCount === 1) reportTrackingError('location_stream', error);
      }),
      () => clearInterval(timer),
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
    completeSave: () => now().state === 'SAVING' && end('complete_cleanup'),
    discardRoute,
    discardRouteSilently,
    getSessionMetrics: () => ({ ...metrics }),
  };
};

export type Recorder = ReturnType<typeof createRecorder>;
