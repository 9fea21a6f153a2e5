import { MAP_3D_MODE_PREFERRED } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { captureException } from '@libs/platform/services/crashReports';

const report = (problem: string, error: unknown, extra: Record<string, unknown> = {}) => {
  console.error(problem, error);
  captureException(error, { extra: { key: MAP_3D_MODE_PREFERRED, ...extra } });
};

/** Whether the user last looked at the map in 3D. */
export const readPreferred3D = () => {
  try {
    return Storage.getItem(MAP_3D_MODE_PREFERRED) === 'true';
  } catch (error) {
    report('Failed to read 3D mode preference from storage', error);
    return false;
  }
};

/** False when it couldn't be stored, which the user is told. */
export const keepPreferred3D = (is3D: boolean) => {
  try {
    Storage.setItemOrThrow(MAP_3D_MODE_PREFERRED, String(is3D));
    return true;
  } catch (error) {
    report('Failed to persist 3D mode preference', error, { requested: is3D });
    void showAlert(
      'Could not save map setting',
      'Your 3D map preference could not be saved. Please try again.',
    );
    return false;
  }
};
