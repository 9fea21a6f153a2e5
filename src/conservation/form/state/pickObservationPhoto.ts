import { askForPermissionInSettings, tellOfFailedPhoto } from '@libs/common/app/pickFormPhotos';
import { qmAmpli } from '@libs/data-access/ampli';
import { pickPhotos, takePhoto } from '@libs/platform/photos/pickers';

import type { Organization } from '@/conservation/model/observation';

const size = { maxWidth: 1800, maxHeight: 1800, quality: 0.9 };

/** Undefined when the user picks none or the picker fails. They are told, and it counts for `organization`, if given. */
export const pickObservationPhoto = async (isCamera: boolean, organization?: Organization) => {
  try {
    return isCamera ? await takePhoto(size) : (await pickPhotos(size))[0];
  } catch (error) {
    const message = error instanceof Error ? error.message : String(error);
    if (organization) qmAmpli.conservationSubmissionStartError({ message, organization });
    if (/permission/i.test(message)) askForPermissionInSettings(isCamera ? 'Camera' : 'Photo');
    else tellOfFailedPhoto(error);
    return undefined;
  }
};
