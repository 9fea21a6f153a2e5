import { Share } from 'react-native';

import { sharePicture } from './sharePicture';

export interface Shared {
  /** With the link, if there is one. */
  message: string;
  /** The address of a picture's file. */
  picture?: string;
}

/** Opens the system's share sheet. False when the user closed it without sharing. */
export const share = async ({ message, picture }: Shared) => {
  if (picture) return sharePicture(message, picture);
  const { action } = await Share.share({ message });
  return action !== Share.dismissedAction;
};
