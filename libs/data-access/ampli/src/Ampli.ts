import {
  type AnalyticsClient,
  type AnalyticsConfiguration,
  type AnalyticsEvent,
  type AnalyticsOptions,
  type AnalyticsResult,
  createAnalyticsClient,
} from '@libs/platform/services/analytics';

import { type EventMethods, type EventTable, methodName } from './eventTable';

/** The brand's project at the analytics service. */
interface Project {
  /** Of the plan, as the service counts them. */
  version: string;
  planId: string;
  key: string;
  /** For builds that aren't released. */
  testKey: string;
}

export interface AmpliLoadOptions {
  disabled?: boolean;
  environment?: 'production' | 'default';
  client?: {
    /** Used in place of the environment's. */
    apiKey?: string;
    /** Used as it is, without a key. */
    instance?: AnalyticsClient;
    configuration?: AnalyticsConfiguration;
  };
}

export const getVoidPromiseResult = (): AnalyticsResult => ({ promise: Promise.resolve() });

/** Sends the events of one tracking plan, once it is loaded. */
export class Ampli {
  disabled = false;
  private amplitude?: AnalyticsClient;

  constructor(private readonly project: Project) {}

  get client() {
    this.isInitializedAndEnabled(); // for its message
    return this.amplitude;
  }

  get isLoaded() {
    return this.amplitude !== undefined;
  }

  isInitializedAndEnabled() {
    if (!this.amplitude && !this.disabled)
      console.error('ERROR: Ampli is not yet initialized. Have you called ampli.load() on app start?');
    return this.isLoaded && !this.disabled;
  }

  /** May be called again to switch sending off or on; the first client stays. */
  load({ disabled = false, environment, client }: AmpliLoadOptions): AnalyticsResult {
    this.disabled = disabled;
    if (this.amplitude) {
      console.warn(
        'WARNING: Ampli is already initialized. Ampli.load() should be called once at application startup.',
      );
      return getVoidPromiseResult();
    }
    if (client?.instance) {
      this.amplitude = client.instance;
      return getVoidPromiseResult();
    }
    const { version, planId, key, testKey } = this.project;
    const apiKey = client?.apiKey ?? (environment && { production: key, default: testKey }[environment]);
    if (!apiKey) {
      console.error("ERROR: ampli.load() requires 'environment', 'client.apiKey', or 'client.instance'");
      return getVoidPromiseResult();
    }
    this.amplitude = createAnalyticsClient();
    return this.amplitude.init(apiKey, undefined, {
      plan: { version, branch: 'main', source: 'mobile', versionId: planId },
      ingestionMetadata: { sourceName: 'tandrel-event-table', sourceVersion: '2.0.0' },
      ...client?.configuration,
    });
  }

  /** Sets properties of the user; without an id, of whoever uses this phone. */
  identify(userId?: string, properties?: Record<string, unknown>, options?: AnalyticsOptions) {
    return this.send((client) =>
      client.identify({ set: properties }, userId ? { ...options, user_id: userId } : options),
    );
  }

  track(event: AnalyticsEvent, options?: AnalyticsOptions) {
    return this.send((client) => client.track(event, options));
  }

  flush() {
    return this.send((client) => client.flush());
  }

  private send(call: (client: AnalyticsClient) => AnalyticsResult) {
    return this.isInitializedAndEnabled() ? call(this.amplitude!) : getVoidPromiseResult();
  }
}

/** With a method for each event. They go through `track` of the instance, which may have been replaced. */
export const createAmpli = <Events extends EventTable>(events: Events, project: Project) => {
  const ampli = new Ampli(project);
  const methods = Object.entries(events).map(([event_type, properties]) => [
    methodName(event_type),
    properties
      ? (event_properties?: object, options?: AnalyticsOptions) =>
          ampli.track({ event_type, event_properties }, options)
      : (options?: AnalyticsOptions) => ampli.track({ event_type }, options),
  ]);
  return Object.assign(ampli, Object.fromEntries(methods) as EventMethods<Events>);
};
