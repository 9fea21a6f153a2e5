import Constants from 'expo-constants';
import { getLocales } from 'expo-localization';

import type * as phone from './device';
import { platformName } from './platformName';

export const getCountry: typeof phone.getCountry = () => getLocales()[0].regionCode;

/** A phone of the system that the browser presents itself as. */
export const systemVersion: typeof phone.systemVersion = platformName === 'ios' ? '26.0' : '35';
export const appVersion: typeof phone.appVersion = Constants.expoConfig?.version ?? '';
export const buildNumber: typeof phone.buildNumber = '1';
export const isTablet: typeof phone.isTablet = false;
export const getUserAgent: typeof phone.getUserAgent = async () => navigator.userAgent;
