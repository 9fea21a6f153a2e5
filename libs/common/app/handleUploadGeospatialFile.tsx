import { ampli } from '@libs/data-access/ampli';
import { acceptedWrites } from '@libs/data-access/client/acceptedWrites';
import { AUTH_KEY } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { postFile } from '@libs/data-access/uploads/postFile';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { type PickedFile, pickDocument } from '@libs/platform/photos/pickers';
import { ErrorToast, SuccessToast } from '@libs/ui/toasts';
import type { ReactNode } from 'react';

interface Options {
  showToast: (toast: ReactNode, duration: number) => void;
  /** Where the user started, for analytics. */
  origin: 'saved_routes' | 'saved_waypoints' | 'more_tab';
  successCallback?: () => void;
}

const fileKinds = ['kml', 'gpx', 'geojson'];

const upload = async (file: PickedFile) => {
  if (!Storage.getItem(AUTH_KEY)) throw new Error('Nobody is signed in.');
  const response = await postFile('/spatial-upload', 'fileToUpload', file);
  if (!response.ok) throw new Error(await response.text());
};

/** Takes the routes and waypoints of a file into the user's own, once the user has picked and confirmed it. */
export const handleUploadGeospatialFile = async ({ showToast, origin, successCallback }: Options) => {
  const fail = (message: string) => showToast(<ErrorToast>{message}</ErrorToast>, 3000);

  const file = await pickDocument().catch(() => 'failed' as const);
  if (file === 'failed') return fail('An error occurred while selecting the file.');
  if (!file) return undefined;
  if (!fileKinds.includes(file.name.split('.').at(-1) ?? '')) return fail('Unsupported file type');

  const answer = await showAlert('Confirm Upload', `Upload ${file.name}?`, [
    { text: 'Cancel', style: 'cancel' },
    { text: 'OK' },
  ]);
  if (answer !== 1) return fail('Upload cancelled');

  try {
    await upload(file);
  } catch (error) {
    console.debug('Upload failed:', error);
    return fail('Upload failed. Please try again.');
  }
  acceptedWrites.send('ImportFile');
  ampli.spatialFileImportSuccess({ import_origin: origin });
  showToast(<SuccessToast>File uploaded successfully!</SuccessToast>, 3000);
  successCallback?.();
  return undefined;
};
