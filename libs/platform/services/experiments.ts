import { Experiment } from '@amplitude/experiment-react-native-client';
import { settings } from '@libs/settings';

import { randomId } from '../randomId';
import { keyValueStore } from '../storage/keyValueStore';
import { localExperiments } from './localVariants';

export interface Variant {
  value?: string;
  payload?: unknown;
}
export type Variants = Record<string, Variant>;

interface ExperimentUser {
  user_id?: string;
}

export interface ExperimentsClient {
  /** Fetches the variants for the user, or for the device while no user is known. */
  start(user?: ExperimentUser): Promise<unknown>;
  fetch(user?: ExperimentUser): Promise<unknown>;
  setUser(user: ExperimentUser): void;
  /** Answers at once, from what was fetched last; empty for an unknown key. */
  variant(key: string): Variant;
  all(): Variants;
}

const { key } = settings.services.experiments;

/** What the service tells one installation from another by, as long as nobody is signed in. */
const deviceId = () => {
  const stored = keyValueStore.getString('experimentsDeviceId');
  if (stored) return stored;
  const id = randomId();
  try {
    keyValueStore.set('experimentsDeviceId', id);
  } catch (error) {
    console.warn(error); // on a full phone, the next start counts as another installation
  }
  return id;
};

const connect = (): ExperimentsClient => {
  // The splash screen waits for the first answer; on a weak signal the variants of the last run do.
  const vendor = Experiment.initialize(key, { fetchTimeoutMillis: 3000 });
  const device_id = deviceId();
  const onDevice = (user?: ExperimentUser) => ({ ...(user ?? vendor.getUser()), device_id });
  return {
    start: (user) => vendor.start(onDevice(user)),
    fetch: (user) => vendor.fetch(onDevice(user)),
    setUser: (user) => vendor.setUser(onDevice(user)),
    variant: (name) => vendor.variant(name),
    all: () => vendor.all(),
  };
};

export const experiments = key ? connect() : localExperiments;
