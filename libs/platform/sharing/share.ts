import { Share } from 'react-native';
import AndroidShare from 'react-native-share';

import { platformName } from '../device/platformName';
import { cacheDirectory, copyFile, deleteFile } from '../storage/files';

export interface Shared {
  /** With the link, if there is one. */
  message: string;
  /** The address of a picture's file. */
  picture?: string;
}

/** React Native's own `Share` gives Android the text alone. Other apps may only read what lies in the cache. */
const shareOnAndroid = async (message: string, picture: string) => {
  const copy = `${cacheDirectory}/shared.${/\.(\w+)$/.exec(picture)?.[1] ?? 'jpg'}`;
  await deleteFile(copy);
  await copyFile(picture, copy);
  const { success } = await AndroidShare.open({ message, url: copy, failOnCancel: false });
  return success;
};

/** Opens the system's share sheet. False when the user closed it without sharing. */
export const share = async ({ message, picture }: Shared) => {
  if (platformName === 'android' && picture) return shareOnAndroid(message, picture);
  const { action } = await Share.share({ message, url: picture });
  return action !== Share.dismissedAction;
};
