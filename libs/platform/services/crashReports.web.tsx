import { View } from 'react-native';

import type * as phone from './crashReports';
import { recordCall } from './recorder';

const record =
  (call: string) =>
  (...args: unknown[]) =>
    recordCall('crashReports', call, ...args);

export const startCrashReports: typeof phone.startCrashReports = record('start');
export const captureException: typeof phone.captureException = record('captureException');
export const captureMessage: typeof phone.captureMessage = record('captureMessage');
export const addBreadcrumb: typeof phone.addBreadcrumb = record('addBreadcrumb');
export const setCrashReportUser: typeof phone.setCrashReportUser = record('setUser');
export const HiddenInReplays: typeof phone.HiddenInReplays = View;
