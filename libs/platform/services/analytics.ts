import { createInstance, Identify, type Types } from '@amplitude/analytics-react-native';

export interface AnalyticsEvent {
  event_type: string;
  event_properties?: object;
}

export type AnalyticsOptions = Types.EventOptions;
export type AnalyticsConfiguration = Types.ReactNativeOptions;

/** What to change in the user's properties: set them to a value, or add to a number. */
export interface UserPropertyChanges {
  set?: Record<string, unknown>;
  add?: Record<string, number>;
}

/** `promise` settles once the service has taken the call. */
export interface AnalyticsResult {
  promise: Promise<unknown>;
}

export interface AnalyticsClient {
  /** A key of zeros keeps the client silent. */
  init(apiKey: string, userId?: string, configuration?: AnalyticsConfiguration): AnalyticsResult;
  track(event: AnalyticsEvent, options?: AnalyticsOptions): AnalyticsResult;
  identify(changes: UserPropertyChanges, options?: AnalyticsOptions): AnalyticsResult;
  flush(): AnalyticsResult;
}

export const createAnalyticsClient = (): AnalyticsClient => {
  const vendor = createInstance();
  // Until it has a key, the vendor's client queues what it is given, for ever if none comes.
  let silent = true;
  const unlessSilent = (send: () => AnalyticsResult): AnalyticsResult =>
    silent ? { promise: Promise.resolve() } : send();

  return {
    init(apiKey, userId, configuration) {
      silent = /^0*$/.test(apiKey);
      return unlessSilent(() => vendor.init(apiKey, userId, configuration));
    },
    track: (event, options) => unlessSilent(() => vendor.track(event, undefined, options)),
    identify: (changes, options) =>
      unlessSilent(() => {
        const identify = new Identify();
        // Hermes can't parse `{ set = {} }`.
        for (const [name, value] of Object.entries(changes.set ?? {})) identify.set(name, value as never);
        for (const [name, amount] of Object.entries(changes.add ?? {})) identify.add(name, amount);
        return vendor.identify(identify, options);
      }),
    flush: () => unlessSilent(() => vendor.flush()),
  };
};
