import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import { deviceType, DeviceType } from 'expo-device';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';

/** Two capital letters, such as US; null when the phone has none set. */
export const getCountry = () => getLocales()[0].regionCode;

/** On iOS such as 26.0.1, on Android the API level, such as 35. */
export const systemVersion = String(Platform.Version);
export const appVersion = nativeApplicationVersion ?? '';
export const buildNumber = nativeBuildVersion ?? '';
export const isTablet = deviceType === DeviceType.TABLET;

/** How this phone's web pages present themselves to servers. */
export const getUserAgent = async () => (await Constants.getWebViewUserAgentAsync()) ?? '';
