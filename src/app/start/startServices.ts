import { ampli, qmAmpli } from '@libs/data-access/ampli';
import { migrateFromAsyncStorage } from '@libs/data-access/storage/migrateFromAsyncStorage';
import { showNotificationsWhileOpen } from '@libs/platform/device/notifications';
import { startAttribution } from '@libs/platform/services/attribution';
import { startCrashReports } from '@libs/platform/services/crashReports';
import { settings } from '@libs/settings';

import { startGeofenceAlerts } from './geofenceAlerts';
import { captureInstallAttributionOnce } from './installAttribution';

/**
 * Once, before the first view exists, and in this order: crash reports see every failure from here on, and
 * analytics is there for what attribution finds out.
 */
export const startServices = () => {
  console.debug = () => undefined;
  void migrateFromAsyncStorage();
  startCrashReports();
  for (const plan of settings.brand.journal === 'catches' ? [ampli, qmAmpli] : [ampli])
    plan.load({ environment: 'production', client: { configuration: { disableCookies: true } } });
  startAttribution();
  void captureInstallAttributionOnce();
  showNotificationsWhileOpen();
  startGeofenceAlerts();
};
