import { Share } from 'react-native';

/**
 * iPhones share text and picture as they are. Android's twin needs a package that only its build has: here, loading
 * it would throw.
 */
export const sharePicture = async (message: string, picture: string) => {
  const { action } = await Share.share({ message, url: picture });
  return action !== Share.dismissedAction;
};
