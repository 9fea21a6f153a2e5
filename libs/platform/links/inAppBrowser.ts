import { openBrowserAsync } from 'expo-web-browser';

/** Shows a web page over the app; in the browser a new tab. False when the address is none, or it won't open. */
export const openInAppBrowser = async (url: string) => {
  if (!/^https?:\/\//i.test(url)) return false;
  return openBrowserAsync(url).then(
    () => true,
    () => false,
  );
};
