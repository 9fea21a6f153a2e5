import { ampli } from '@libs/data-access/ampli';
import { errorText } from '@libs/data-access/client/errorText';
import { checkPermission } from '@libs/platform/device/permissions';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { openSystemSettings } from '@libs/platform/links/links';
import { PickerPermissionError, pickPhotos, takePhoto } from '@libs/platform/photos/pickers';

/** Counts that the camera or the photo picker, about to open, will ask for its permission. */
export const checkCameraOrPhotoPermissions = async (kind: 'camera' | 'photos') => {
  if ((await checkPermission(kind)) !== 'granted') ampli.permissionsRequested({ permission_type: kind });
};

/** Once the user has refused, only the phone's settings can give the permission. */
export const askForPermissionInSettings = (kind: 'Camera' | 'Photo') =>
  void showAlert(
    `${kind} Permissions Required`,
    `Please enable ${kind.toLowerCase()} permissions in your settings`,
    [{ text: 'Settings', onPress: () => void openSystemSettings() }, { text: 'OK' }],
  );

export const tellOfFailedPhoto = (error: unknown) =>
  void showAlert('Photo Error', errorText(error, 'Could not select photos'));

/** For the photo list of a form. Empty when the user picks none, or the picker fails, which they are told. */
export const pickPhotosFromLibrary = async ({
  maxFiles,
  quality,
}: {
  maxFiles: number;
  quality?: number;
}) => {
  void checkCameraOrPhotoPermissions('photos');
  try {
    const photos = await pickPhotos({ maxFiles: Math.max(maxFiles, 1), maxWidth: 1400, quality });
    return photos.map(({ uri }) => ({ uri }));
  } catch (error) {
    tellOfFailedPhoto(error);
    return [];
  }
};

/** The same from the camera. Without its permission, this shows the way to the settings. */
export const takeFormPhoto = async () => {
  try {
    const photo = await takePhoto({ maxWidth: 1800, maxHeight: 1800, quality: 0.9 });
    return photo ? [{ uri: photo.uri }] : [];
  } catch (error) {
    if (error instanceof PickerPermissionError) askForPermissionInSettings('Camera');
    else tellOfFailedPhoto(error);
    return [];
  }
};
