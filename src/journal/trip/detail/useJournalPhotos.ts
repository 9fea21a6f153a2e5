import { useAction } from '@libs/common/app/useAction';
import { errorText } from '@libs/data-access/client/errorText';
import { useTrackedWrite } from '@libs/data-access/client/trackedWrite';
import { RemoveImageDocument } from '@libs/data-access/operations/images';
import { EntityType, useFileUploadQueue } from '@libs/data-access/uploads';
import { showAlert } from '@libs/platform/dialogs/dialogs';

import { MAX_PHOTOS, pickTripPhotos } from '@/journal/trip/shared/pickTripPhotos';
import type { Trip } from '@/journal/trip/types';

const NOT_REMOVED = 'Failed to remove photo: ';

/** Photos that wait for their upload are among `images`, and so they count. */
export const useJournalPhotos = ({ entryUuid, images }: { entryUuid: string; images: Trip['images'] }) => {
  const queue = useFileUploadQueue();
  const remove = useTrackedWrite(RemoveImageDocument);

  const [addPhotos] = useAction(async () => {
    let hasLost = false;
    for (const { uri } of await pickTripPhotos(images.length))
      try {
        await queue.enqueue({ filePath: uri, entity: EntityType.JOURNAL_IMAGE, id: entryUuid });
      } catch {
        hasLost = true;
      }
    if (hasLost) void showAlert('Photo Error', "A photo couldn't be added. Please add it again.");
  });

  const removePhoto = (uuid: string) => {
    try {
      remove({ uuid }, { refusedText: NOT_REMOVED, belongsTo: entryUuid });
    } catch (error) {
      void showAlert('Error', NOT_REMOVED + errorText(error, 'Unknown error'));
    }
  };

  return { addPhotos, removePhoto, canAddMore: images.length < MAX_PHOTOS, maxPhotos: MAX_PHOTOS };
};
