import { tellOfFailedPhoto } from '@libs/common/app/pickFormPhotos';
import { pickPhotos } from '@libs/platform/photos/pickers';

export const MAX_PHOTOS = 5;

/** As many as a trip with `count` photos has room for. None when the picker fails, which the user is told. */
export const pickTripPhotos = async (count: number) => {
  if (count >= MAX_PHOTOS) return [];
  try {
    return await pickPhotos({ maxFiles: MAX_PHOTOS - count, maxWidth: 1400, quality: 0.8 });
  } catch (error) {
    tellOfFailedPhoto(error);
    return [];
  }
};
