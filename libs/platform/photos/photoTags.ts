import type { ImagePickerAsset } from 'expo-image-picker';

import type { PhotoTags } from './photoInfo';

export const photoTagsOf = async ({ exif }: ImagePickerAsset): Promise<PhotoTags> => exif ?? {};
