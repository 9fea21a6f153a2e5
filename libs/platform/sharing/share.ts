import { Share } from 'react-native';

export interface Shared {
  /** With the link, if there is one. */
  message: string;
  /** The address of a picture's file. Android shares texts without it. */
  picture?: string;
}

/** Opens the system's share sheet. False when the user closed it without sharing. */
export const share = async ({ message, picture }: Shared) => {
  const { action } = await Share.share({ message, url: picture });
  return action !== Share.dismissedAction;
};
