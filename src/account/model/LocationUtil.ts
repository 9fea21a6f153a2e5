import { checkCameraOrPhotoPermissions } from '@libs/common/app/pickFormPhotos';
import { askForAlwaysLocation } from '@libs/common/location/backgroundLocationService';
import { ampli } from '@libs/data-access/ampli';
import { Storage } from '@libs/data-access/storage/storage';
import { checkPermission, type PermissionStatus, requestPermission } from '@libs/platform/device/permissions';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { openSystemSettings } from '@libs/platform/links/links';
import type { Position } from '@libs/platform/location/position';
import { createEvent } from '@libs/platform/observable';
import { logCustomEvent } from '@libs/platform/services/messaging';
import { settings } from '@libs/settings';

import {
  requestAccessMediaLocationIfNeeded,
  requiresAccessMediaLocationForPhotoExif,
} from './photoLocations';

/** The last position that the map has seen, as JSON. */
export const LAST_KNOWN_LOCATION_KEY = 'lastKnownLocation';
export const lastKnownLocationKept = createEvent();
/** "true" once the app has asked for the position. */
export const SEEN_LOCATION_WHILE_IN_USE = 'locationWhileInUse';

const { name } = settings.brand;
const whileUsing = { permission_type: 'location_while_using' };

/** Asks nothing. An approximate position alone isn't enough for a map. */
const checkUserLocationPermissions = async () => {
  const seenRequest = Storage.getItem(SEEN_LOCATION_WHILE_IN_USE) === 'true';
  const location = await checkPermission('location');
  return { hasPermissions: location === 'granted', permissionResults: { location }, seenRequest };
};

const reportAnswer = (status: PermissionStatus) => {
  const report = (location_prompt_result: string) =>
    logCustomEvent('location_prompt_interaction', { location_prompt_result });
  if (status === 'denied') report("don't_allow");
  else if (status === 'granted' || status === 'limited') {
    ampli.permissionsGranted(whileUsing);
    report('allow_while_using');
  } else ampli.permissionsDenied(whileUsing);
};

const requestUserLocation = async (): Promise<PermissionStatus> => {
  Storage.setItem(SEEN_LOCATION_WHILE_IN_USE, 'true');
  ampli.permissionsRequested(whileUsing);
  try {
    const status = await requestPermission('location', {
      title: `${name} Location Permission`,
      message: `Allow ${name} to use your location to find and view places to paddle near you`,
      later: 'Ask Me Later',
      refuse: 'Cancel',
      accept: 'OK',
    });
    reportAnswer(status);
    return status;
  } catch (error) {
    console.error('[LocationUtil] Error requesting location permission:', error);
    return 'denied';
  }
};

const openSettings = () => {
  ampli.permissionsChangeSettingsTapped(whileUsing);
  void openSystemSettings();
};

const promptSettings = (message: string) =>
  void showAlert(
    'Enable your Location',
    message,
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Settings', onPress: openSettings },
    ],
    { cancelable: true },
  );

/** Once refused for good, the system doesn't ask again: then this shows the way to its settings. */
const requestUserLocationOrPromptSettings = async (): Promise<PermissionStatus> => {
  const { hasPermissions, permissionResults } = await checkUserLocationPermissions();
  if (hasPermissions) return 'granted';
  if (permissionResults.location !== 'blocked') return requestUserLocation();
  promptSettings('Location permission is required to use this feature');
  return 'blocked';
};

/** For the locate buttons. Who keeps to an approximate position is shown the way to the settings, too. */
const requestPreciseLocation = async () => {
  const status = await requestUserLocationOrPromptSettings();
  if (status === 'limited') promptSettings('Your precise location is required to use this feature');
  return status === 'granted';
};

/** The last known position, without asking the phone for a new one. */
const grabGeolocation = async (): Promise<Position> => {
  const text = Storage.getItem(LAST_KNOWN_LOCATION_KEY);
  if (!text) throw new Error('no location found');
  return JSON.parse(text);
};

const requestUserLocationAlways = async () => {
  try {
    return await askForAlwaysLocation();
  } catch (error) {
    console.error('permission err: ', error);
    throw error;
  }
};

export const LocationUtil = {
  checkUserLocationPermissions,
  requestUserLocation,
  requestUserLocationOrPromptSettings,
  requestPreciseLocation,
  checkCameraOrPhotoPermissions,
  requestAccessMediaLocationIfNeeded,
  requiresAccessMediaLocationForPhotoExif,
  grabGeolocation,
  requestUserLocationAlways,
};
