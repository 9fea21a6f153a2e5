import { settings } from '@libs/settings';

import type * as phone from './attribution';
import { recordCall } from './recorder';

const { iosApp, androidApp } = settings.services.attribution;

const record =
  (call: string) =>
  (...args: unknown[]) =>
    recordCall('attribution', call, ...args);

export const attributionAppId: typeof phone.attributionAppId =
  settings.browserPlatform === 'ios' ? iosApp : androidApp;

export const startAttribution: typeof phone.startAttribution = record('start');
export const registerIdentityLink: typeof phone.registerIdentityLink = record('registerIdentityLink');
export const sendAttributionEvent: typeof phone.sendAttributionEvent = record('sendEvent');
export const enableTrackingConsent: typeof phone.enableTrackingConsent = record('enableTrackingConsent');

export const getInstallAttribution: typeof phone.getInstallAttribution = async () => ({ raw: {} });
export const getAttributionDeviceId: typeof phone.getAttributionDeviceId = async () => 'browser';
export const getAdvertisingId: typeof phone.getAdvertisingId = () => null;

/** As the service does it: a shared smart link names its target in the query. */
export const resolveSmartLinkAddress: typeof phone.resolveSmartLinkAddress = async (url, seconds) => {
  recordCall('attribution', 'resolveSmartLinkAddress', url, seconds);
  const target = new URL(url).searchParams.get('deeplink');
  return { destination: target ? `${settings.scheme}://${target}` : '', raw: {} };
};
