import { askForPermissionInSettings } from '@libs/common/app/pickFormPhotos';
import { qmAmpli } from '@libs/data-access/ampli';
import {
  PickerPermissionError,
  type PickedPhoto,
  pickPhotos,
  takePhoto,
} from '@libs/platform/photos/pickers';
import { DefaultToast, ErrorToast, ToastContext } from '@libs/ui/toasts';
import { useContext } from 'react';

import { requestAccessMediaLocationIfNeeded } from '@/account/model/photoLocations';
import { useJournalEntryStore } from '@/journal/catch/form/state/JournalEntryFormProvider';

const size = { maxWidth: 1800, maxHeight: 1800, quality: 0.9 };

const pick = async (isCamera: boolean, maxFiles: number) => {
  if (isCamera) return [await takePhoto(size)].filter((photo) => !!photo);
  await requestAccessMediaLocationIfNeeded();
  return pickPhotos({ ...size, maxFiles });
};

/** A photo that is taken this moment needs no time in its file. */
const whatIsMissing = ({ place, takenAt }: PickedPhoto, isCamera: boolean) =>
  [!place && 'where', !takenAt && !isCamera && 'when'].filter(Boolean).join(' or ');

interface Options {
  isCamera: boolean;
  maxFiles?: number;
  /** The photo joins a catch that the user has begun to fill in. */
  keepEntered?: boolean;
}

/** Brings photos into the form. Completes with what came; with nothing once the user has cancelled or been told why. */
export const usePhotoIntake = () => {
  const store = useJournalEntryStore();
  const { showToast } = useContext(ToastContext);

  return async ({ isCamera, maxFiles = 1, keepEntered = false }: Options) => {
    const { entry, addBulkPhotos, applyPickedPhoto } = store.getState();
    try {
      const photos = await pick(isCamera, maxFiles);
      const [photo] = photos;
      if (!photo) return undefined;
      if (photos.length > 1) {
        addBulkPhotos(photos);
        return { hasMultiple: true, hasLocation: false };
      }
      applyPickedPhoto(photo, keepEntered);
      if (entry) qmAmpli.journalEntryEditStarted({ entry_type: isCamera ? 'take_photo' : 'add_photo' });
      const missing = whatIsMissing(photo, isCamera);
      if (missing)
        showToast(<DefaultToast>{`This photo doesn't say ${missing} it was taken.`}</DefaultToast>, 4000);
      return { hasMultiple: false, hasLocation: !!photo.place };
    } catch (error) {
      const message = error instanceof Error ? error.message : 'An unexpected error occurred';
      if (error instanceof PickerPermissionError || /permission/i.test(message))
        askForPermissionInSettings(isCamera ? 'Camera' : 'Photo');
      qmAmpli.journalEntryStartError({ message });
      showToast(<ErrorToast>{message}</ErrorToast>, 4000);
      return undefined;
    }
  };
};
