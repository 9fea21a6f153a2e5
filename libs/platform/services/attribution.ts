import { settings } from '@libs/settings';
import { getAdvertisingId as readAdvertisingId } from 'expo-tracking-transparency';
import { Platform } from 'react-native';

/** What is used here of the vendor's package, which has no types besides its own unchecked sources. */
interface Vendor {
  KochavaTracker: {
    instance: {
      registerIosAppGuid(id: string): void;
      registerAndroidAppGuid(id: string): void;
      start(): void;
      retrieveInstallAttribution(): Promise<InstallAttribution>;
      getDeviceId(): Promise<string>;
      processDeeplinkWithOverrideTimeout(url: string, seconds: number): Promise<SmartLinkResolution>;
      registerIdentityLink(name: string, value: string): void;
      enableIosAtt(): void;
    };
  };
  KochavaTrackerEvent: new (name: string) => {
    setCustomStringValue(name: string, value: string): void;
    send(): void;
  };
}

/** Where the installation came from. `raw` holds the service's own fields. */
export interface InstallAttribution {
  raw: object;
}

/** Where a smart link leads: an empty text when the service knows no place. */
export interface SmartLinkResolution {
  destination: string;
  raw: object;
}

const { iosApp, androidApp } = settings.services.attribution;

/** This app's id at the attribution service; empty in builds without one. */
export const attributionAppId = Platform.OS === 'ios' ? iosApp : androidApp;
const silent = !attributionAppId;

const { KochavaTracker, KochavaTrackerEvent }: Vendor = require('react-native-kochava-tracker');
const tracker = KochavaTracker.instance;

export const startAttribution = () => {
  if (silent) return;
  tracker.registerIosAppGuid(iosApp);
  tracker.registerAndroidAppGuid(androidApp);
  tracker.start();
};

export const getInstallAttribution = async (): Promise<InstallAttribution> =>
  silent ? { raw: {} } : tracker.retrieveInstallAttribution();

export const getAttributionDeviceId = async (): Promise<string> => (silent ? '' : tracker.getDeviceId());

/** Takes up to so many seconds. */
export const resolveSmartLinkAddress = async (url: string, seconds: number): Promise<SmartLinkResolution> =>
  silent ? { destination: '', raw: {} } : tracker.processDeeplinkWithOverrideTimeout(url, seconds);

export const registerIdentityLink = (name: string, value: string) => {
  if (!silent) tracker.registerIdentityLink(name, value);
};

export const sendAttributionEvent = (name: string, values: Record<string, string>) => {
  if (silent) return;
  const event = new KochavaTrackerEvent(name);
  for (const [key, value] of Object.entries(values)) event.setCustomStringValue(key, value);
  event.send();
};

/** To be called once the user has answered the question about tracking on iOS. */
export const enableTrackingConsent = () => {
  if (!silent) tracker.enableIosAtt();
};

/** Null where the user has limited tracking, or hasn't allowed it yet. */
export const getAdvertisingId = (): string | null => readAdvertisingId();
