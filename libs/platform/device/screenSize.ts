import { Dimensions } from 'react-native';

import { isBrowser, platformName } from './platformName';

/** With the system's bars. A browser's screen is the monitor, of which the app has only its window. */
export const getScreenHeight = () => Dimensions.get(isBrowser ? 'window' : 'screen').height;

/** Of Android's bar at the lower edge. Any other difference between screen and window is no such bar. */
export const getNavigationBarHeight = () => {
  if (platformName !== 'android') return 0;
  const height = Math.floor(getScreenHeight() - Dimensions.get('window').height);
  return height >= 20 && height <= 100 ? height : 0;
};
