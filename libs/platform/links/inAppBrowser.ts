import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { Platform } from 'react-native';

/** Unless it is told the browser, Android gives an address that the app claims back to the app. */
const findBrowser = async () => {
  const found = await getCustomTabsSupportingBrowsersAsync().catch(() => undefined);
  return found?.preferredBrowserPackage ?? found?.servicePackages[0] ?? found?.browserPackages[0];
};

/** Shows a web page over the app; in the browser a new tab. False when the address is none, or it won't open. */
export const openInAppBrowser = async (url: string) => {
  if (!/^https?:\/\//i.test(url)) return false;
  // A browser allows a new tab only within the press.
  const options = Platform.OS === 'android' ? { browserPackage: await findBrowser() } : undefined;
  return openBrowserAsync(url, options).then(
    () => true,
    () => false,
  );
};
