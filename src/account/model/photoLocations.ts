import { DECLINED_PHOTO_GPS_PERMISSION } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { systemVersion } from '@libs/platform/device/device';
import { checkPermission, requestPermission } from '@libs/platform/device/permissions';
import { platformName } from '@libs/platform/device/platformName';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { settings } from '@libs/settings';

export const ANDROID_ACCESS_MEDIA_LOCATION_MIN_API = 29;

/** Whether the phone hides where a photo was taken until the user allows it. */
export const requiresAccessMediaLocationForPhotoExif = () =>
  platformName === 'android' && Number(systemVersion) >= ANDROID_ACCESS_MEDIA_LOCATION_MIN_API;

const explain = async () => {
  const answer = await showAlert(
    'Photo GPS data',
    `Allow ${settings.brand.name} to read GPS coordinates embedded in photos you select for journal entries. Declining will not block photo selection; you can add the location manually.`,
    [{ text: 'Not Now', style: 'cancel' }, { text: 'Allow' }],
  );
  return answer === 1;
};

/** Whether the app may read where photos were taken. The user is asked until they decline once. */
export const requestAccessMediaLocationIfNeeded = async (): Promise<boolean> => {
  if (!requiresAccessMediaLocationForPhotoExif()) return true;
  try {
    let status = await checkPermission('photoLocations');
    const hasDeclined = Storage.getItem(DECLINED_PHOTO_GPS_PERMISSION) === 'true';
    if (status !== 'granted') {
      if (status === 'blocked' || hasDeclined) return false;
      if (await explain()) status = await requestPermission('photoLocations');
    }
    if (status === 'granted') Storage.removeItem(DECLINED_PHOTO_GPS_PERMISSION);
    else Storage.setItem(DECLINED_PHOTO_GPS_PERMISSION, 'true');
    return status === 'granted';
  } catch (error) {
    console.error('[LocationUtil] Error requesting ACCESS_MEDIA_LOCATION:', error);
    return false;
  }
};
