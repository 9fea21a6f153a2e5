import {
  explainBackgroundAccessOnce,
  readyBackgroundLocationService,
  requestUserLocationAlways,
  startBackgroundLocationService,
} from '@libs/common/location/backgroundLocationService';
import { ampli } from '@libs/data-access/ampli';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { openSystemSettings } from '@libs/platform/links/links';
import { backgroundLocation } from '@libs/platform/location/backgroundLocation';
import { withTimeout } from '@libs/platform/pause';

import { BACKGROUND_ALERT_KEY } from './storedSession';
import type { TrackingConfig } from './trackingConfig';
import { errMessage, hasTimedOut, reportTrackingError } from './trackingErrors';

const askForSettings = (onError: (error: unknown) => void) =>
  showAlert(
    'Background Location Required',
    'Route tracking requires "Always Allow" location access so it can record your route in the background. Please open Settings and change location access to "Always".',
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Open Settings', onPress: () => void openSystemSettings().catch(onError) },
    ],
  );

export const tellOfFailedStart = () =>
  void showAlert(
    "Recording couldn't start",
    'Please try again. If your phone is full, free up some space first.',
  );

/** Whether the phone records now. A restored recording has no action, and its failures aren't reported. */
export const prepareTrackingService = async (config: TrackingConfig, action?: 'start' | 'resume') => {
  let phase = 'service_init';
  const report = (error: unknown) => action && reportTrackingError(action, error, phase);
  try {
    await explainBackgroundAccessOnce(BACKGROUND_ALERT_KEY, 'Tracking', 'route tracking');
    await readyBackgroundLocationService(config);
    phase = 'permission';
    await requestUserLocationAlways();
    phase = 'service_start';
    if (!(await startBackgroundLocationService())) throw new Error('The location service has not started.');
    return true;
  } catch (error) {
    report(error);
    if (phase === 'permission') await askForSettings(report);
    // The phone's own switch has told already.
    else if (!errMessage(error).includes('permission required')) tellOfFailedStart();
    return false;
  }
};

/** The user's alerts go on. */
export const stopTrackingService = () =>
  void backgroundLocation.startGeofences().catch((error: unknown) => {
    console.warn('[RouteTracking] Failed to stop on pause:', error);
    reportTrackingError('pause_cleanup', error, 'service_stop');
  });

export type CleanupAction = 'complete_cleanup' | 'discard_cleanup';

/** Nothing when it fails or hangs: the next step runs all the same. */
const runCleanupStep = async <Result>(
  step: string,
  action: CleanupAction,
  operation: () => Promise<Result>,
  limit: number,
) => {
  const start = Date.now();
  ampli.routeTrackingCleanupStep({ step, outcome: 'started' });
  try {
    const result = await withTimeout(step, operation(), limit);
    ampli.routeTrackingCleanupStep({ step, outcome: 'completed', duration_ms: Date.now() - start });
    return result;
  } catch (error) {
    const outcome = hasTimedOut(error) ? 'timeout' : 'error';
    ampli.routeTrackingCleanupStep({
      step,
      outcome,
      duration_ms: Date.now() - start,
      message: errMessage(error),
    });
    reportTrackingError(action, error, 'cleanup');
    console.warn(`[RouteTracking] Cleanup ${step} ${outcome}:`, error);
    return undefined;
  }
};

/** After a recording. `isCurrent` turns false when the next one begins, which this must leave alone. */
export const cleanupGeolocationInBackground = async (action: CleanupAction, isCurrent: () => boolean) => {
  if (!isCurrent()) return;
  await runCleanupStep('destroy_locations', action, backgroundLocation.erasePositions, 5000);
  if (!isCurrent()) return;
  const geofences = await runCleanupStep('get_geofences', action, backgroundLocation.getGeofences, 5000);
  if (!isCurrent() || !geofences) return;
  if (geofences.length === 0) await runCleanupStep('stop', action, backgroundLocation.stop, 10_000);
  // It may have ended without a pause.
  else
    await backgroundLocation.startGeofences().catch((error) => reportTrackingError(action, error, 'cleanup'));
};
