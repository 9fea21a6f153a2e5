import Share from 'react-native-share';

import { cacheDirectory, copyFile, deleteFile } from '../storage/files';

/** React Native's own `Share` gives Android the text alone. Other apps may only read what lies in the cache. */
export const sharePicture = async (message: string, picture: string) => {
  const copy = `${cacheDirectory}/shared.${/\.(\w+)$/.exec(picture)?.[1] ?? 'jpg'}`;
  await deleteFile(copy);
  await copyFile(picture, copy);
  await Share.open({ message, url: copy, failOnCancel: false });
  // What the user chose there Android doesn't tell, and it calls most of it cancelled.
  return true;
};
