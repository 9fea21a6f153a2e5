import { Experiment } from '@amplitude/experiment-react-native-client';
import { settings } from '@libs/settings';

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

export const experiments: ExperimentsClient = key
  ? // The splash screen waits for the first answer; on a weak signal the variants of the last run do.
    Experiment.initialize(key, { fetchTimeoutMillis: 3000 })
  : localExperiments;
