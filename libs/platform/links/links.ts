import { Linking, Platform } from 'react-native';

import { takeRestart } from '../device/restart';
import { isAllowedLink } from './allowedLinks';

/** The link that the app was opened with. */
export const getInitialLink = async () => (takeRestart() ? null : Linking.getInitialURL());

/**
 * An iPhone gives the link of the campaign's message that started the app to its service, which opens it once it is up:
 * before the first screen listens.
 */
let early: string[] | undefined = [];
if (Platform.OS === 'ios') Linking.addEventListener('url', ({ url }) => early?.push(url));

/** Links that arrive while the app runs. Returns the function that stops listening. */
export const onLink = (listener: (url: string) => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  early?.forEach(listener);
  early = undefined;
  return () => subscription.remove();
};

/**
 * Opens a web page, a phone call, a mail or a link of the app itself, which comes back through `onLink`.
 * False when the link is of another kind, or when nothing on the phone opens it.
 */
export const openLink = async (url: string) => {
  if (!isAllowedLink(url)) return false;
  return Linking.openURL(url).then(
    () => true,
    () => false,
  );
};

/** The app's page of the system settings. */
export const openSystemSettings = async () => Linking.openSettings();

/** Where location is switched on for the whole phone. iOS lets an app open only its own page. */
export const openLocationSettings = async () =>
  Platform.OS === 'android'
    ? Linking.sendIntent('android.settings.LOCATION_SOURCE_SETTINGS')
    : openSystemSettings();
