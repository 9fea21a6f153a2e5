import type { ApolloClient } from '@apollo/client';
import { ampli } from '@libs/data-access/ampli';
import { fireRouteTrackingErrorWithOfflineFlag } from '@libs/data-access/ampli/routeEvents';
import { isRefusedSoon } from '@libs/data-access/client/isRefusedSoon';
import { sendAllTracked, trackedWrite } from '@libs/data-access/client/trackedWrite';
import { CREATE_ROUTE } from '@libs/data-access/operations/routes';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { captureException } from '@libs/platform/services/crashReports';

import type { RouteTrip, TripJournal } from '@/routes/model/TripJournal';
import { ROUTE_FAILED_TEXT } from '@/routes/routeSaveEvents';

import type { Recorder } from './createRecorder';
import { isFromBefore } from './readTrack';
import { elapsedTime } from './session';
import { errMessage } from './trackingErrors';

/**
 * Makes a route of the paused recording, with or without a signal, and returns it, with the trip that it was recorded
 * for. The recording is let go once the journal has both; should the server refuse the route later, the recorder takes
 * it back.
 */
export const saveTrack = async (
  client: ApolloClient,
  recorder: Recorder,
  intoTrip?: TripJournal['intoTrip'],
) => {
  const session = recorder.session.getState();
  const { routeLine, stats, routeUuid: uuid, tripUuid } = session;
  if (!routeLine || !uuid) {
    ampli.routeTrackingError({ action: 'validation', message: 'route_too_short' });
    void showAlert(
      'Not enough data',
      'Your route was too short to save. Try tracking for a longer distance.',
    );
    return undefined;
  }
  if (!recorder.beginSave()) return undefined;

  const start = Date.now();
  const { startTime, endTime } = routeLine.properties;
  const { pauseCount, locationErrorCount, wasRecovered } = recorder.getSessionMetrics();
  const facts = {
    route_uuid: uuid,
    coordinate_count: routeLine.geometry.coordinates.length,
    elapsed_time_ms: elapsedTime(session, start),
  };
  const route = {
    uuid,
    title: `Route ${new Date().toLocaleDateString()}`,
    geom: routeLine.geometry,
    speed: stats.averageSpeedMph,
    distance: stats.distanceMiles,
    // By a fast clock it might begin after its end.
    startTime: isFromBefore(session.startedAt, startTime) ? startTime : (session.startedAt ?? undefined),
    endTime,
    isVisible: true,
    data: JSON.stringify({ type: 'tracked' }),
  };
  const report = (error: unknown) => {
    console.error('[RouteTracking] Save failed:', error);
    captureException(error, {
      extra: {
        message: 'TrackingOverlay handleSave failed',
        coordinateCount: facts.coordinate_count,
        distanceMiles: stats.distanceMiles,
        elapsedMsAtSave: facts.elapsed_time_ms,
      },
    });
    fireRouteTrackingErrorWithOfflineFlag({
      ...facts,
      action: 'save',
      phase: 'mutation',
      message: errMessage(error),
      save_duration_ms: Date.now() - start,
    });
  };

  let trip: RouteTrip | undefined;
  try {
    const { answered, followed } = sendAllTracked(client, [
      trackedWrite(CREATE_ROUTE, { ...route, routeSource: 'TRACKED' }, { refusedText: ROUTE_FAILED_TEXT }),
      ...(tripUuid && intoTrip ? [intoTrip(route, tripUuid)] : []),
    ]);
    if (tripUuid && followed[0]) trip = { uuid: tripUuid, answered: followed[0] };
    answered.catch(report);
    if (await isRefusedSoon(answered)) recorder.cancelSave();
  } catch (error) {
    // The journal has no room. Of a refusal it tells by itself.
    report(error);
    void showAlert('Error', ROUTE_FAILED_TEXT);
    recorder.cancelSave();
  }
  // The recorder hears of a refusal a moment before the answer fails.
  if (recorder.session.getState().state !== 'SAVING') return undefined;

  ampli.routeTrackingSaved({
    ...facts,
    distance_miles: stats.distanceMiles,
    pause_count: pauseCount,
    location_error_count: locationErrorCount,
    was_recovered: wasRecovered,
    save_duration_ms: Date.now() - start,
  });
  recorder.completeSave();
  return { route: { ...route, createdOn: new Date().toISOString() }, trip };
};

export type TrackedRoute = NonNullable<Awaited<ReturnType<typeof saveTrack>>>['route'];
