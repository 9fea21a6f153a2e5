import type * as phone from './analytics';
import { recordCall } from './recorder';

const record = (call: string, ...args: unknown[]): phone.AnalyticsResult => {
  recordCall('analytics', call, ...args);
  return { promise: Promise.resolve() };
};

export const createAnalyticsClient: typeof phone.createAnalyticsClient = () => ({
  init: (_apiKey, userId, configuration) => record('init', userId, configuration),
  track: (event, options) => record('track', event, options),
  identify: (changes, options) => record('identify', changes, options),
  flush: () => record('flush'),
});
