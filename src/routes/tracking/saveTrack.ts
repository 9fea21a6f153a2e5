import type { ApolloClient } from '@apollo/client';
import { ampli } from '@libs/data-access/ampli';
import { fireRouteTrackingErrorWithOfflineFlag } from '@libs/data-access/ampli/routeEvents';
import { acceptedWrites } from '@libs/data-access/client/acceptedWrites';
import { CREATE_ROUTE } from '@libs/data-access/operations/routes';
import { updaters } from '@libs/data-access/updaters/updaters';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { withTimeout } from '@libs/platform/pause';
import { captureException } from '@libs/platform/services/crashReports';

import type { Recorder } from './createRecorder';
import { elapsedTime } from './session';
import { errMessage, hasTimedOut } from './trackingErrors';

const LIMIT_MS = 20_000;

/**
 * Makes a route of the paused recording, and returns it. This write is not left to the journal, which gives one up
 * when the server refuses it: the recording stays on the phone until the server has said that it has the route.
 */
export const saveTrack = async (client: ApolloClient, recorder: Recorder) => {
  const session = recorder.session.getState();
  const { routeLine, stats, routeUuid: uuid } = session;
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
    startTime: session.startedAt ?? undefined,
    endTime: routeLine.properties.endTime,
    isVisible: true,
    data: JSON.stringify({ type: 'tracked' }),
  };
  try {
    const answer = client.mutate({
      mutation: CREATE_ROUTE,
      variables: { ...route, routeSource: 'TRACKED' },
      ...updaters.CreateRoute(client),
    });
    // It may still arrive after the limit.
    await withTimeout(
      'createRoute',
      answer.then(() => acceptedWrites.send('CreateRoute')),
      LIMIT_MS,
    );
  } catch (error) {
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
      phase: hasTimedOut(error) ? 'mutation_timeout' : 'mutation',
      message: errMessage(error),
      save_duration_ms: Date.now() - start,
    });
    void showAlert('Error', 'Failed to save route. Please try again.');
    recorder.cancelSave();
    return undefined;
  }
  ampli.routeTrackingSaved({
    ...facts,
    distance_miles: stats.distanceMiles,
    pause_count: pauseCount,
    location_error_count: locationErrorCount,
    was_recovered: wasRecovered,
    save_duration_ms: Date.now() - start,
  });
  recorder.completeSave();
  return { ...route, createdOn: new Date().toISOString() };
};

export type TrackedRoute = NonNullable<Awaited<ReturnType<typeof saveTrack>>>;
