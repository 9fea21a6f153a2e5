import { settings } from '@libs/settings';
import { createStore } from 'zustand/vanilla';

import type { AppStateName } from './appState';
import { createEvent } from './observable';
import type { ContentCard } from './services/messaging';

/**
 * What a test or a tester has the browser pretend. Where nothing is set, the browser's own answer counts,
 * so a release never notices this module.
 */
export interface Simulation {
  online?: boolean;
  appState?: AppStateName;
  /** The link that the app was opened with. */
  initialLink?: string;
  /** The link of the push message that the app was opened with. */
  initialPushLink?: string;
  /** What the experiment service answers, besides the defaults in localVariants.ts. */
  variants?: Record<string, string>;
  contentCards?: ContentCard[];
}

declare global {
  /** Set before the page loads (Playwright: `addInitScript`), for what has to hold from the first moment. */
  var tandrelStart: Simulation | undefined;
}

export const simulation = createStore<Simulation>()(() => ({
  ...(settings.testHandles ? globalThis.tandrelStart : undefined),
}));

/** Links that reach the running app from outside. */
export const incomingLinks = createEvent<string>();
