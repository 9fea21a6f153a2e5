import { Platform } from 'react-native';

export type PlatformName = 'ios' | 'android';

/** The phone system. The browser build answers with the one that it presents itself as. */
export const platformName: PlatformName = Platform.OS === 'android' ? 'android' : 'ios';
export const isBrowser: boolean = false;
