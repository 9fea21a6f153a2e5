import Share from 'react-native-share';

import { cacheDirectory, copyFile, deleteFile } from '../storage/files';

/** React Native's own `Share` gives Android the text alone. Other apps may only read what lies in the cache. */
export const sharePicture = async (message: string, picture: string) => {
  const copy = `${cacheDirectory}/shared.${/\.(\w+)$/.exec(picture)?.[1] ?? 'jpg'}`;
  await deleteFile(copy);
  await copyFile(picture, copy);
  const { success } = await Share.open({ message, url: copy, failOnCancel: false });
  return success;
};
