import { settings } from '@libs/settings';

import { simulation } from '../simulator';
import type { ExperimentsClient, Variants } from './experiments';

/** What the experiment service would answer for everybody. A flag that isn't here reads as off. */
const defaults: Record<string, string> = {
  'community-tab': 'on',
  'conservation-observation': 'on',
  'contribute-photos': 'on',
  'route-tracking': 'on',
  'signup-screen-redesign': 'control',
  'survey-variant': 'on',
};

/** Besides these, where the journal keeps catches. */
const forCatches: Record<string, string> = {
  'custom-flow-charts': 'on',
  gillmark: 'on',
  'journal-bulk-upload': 'on',
  'journal-v2-insights': 'on',
  'survey-variant': 'off', // it asks what the user paddles
  'weather-trends-in-journal-detail': 'on',
};

let held: Variants = {};

const fetchVariants = async () => {
  const served = {
    ...defaults,
    ...(settings.brand.journal === 'catches' && forCatches),
    ...simulation.getState().variants,
  };
  held = Object.fromEntries(Object.entries(served).map(([key, value]) => [key, { value }]));
};

/** Stands in for the experiment service in the browser and in phone builds without its key. */
export const localExperiments: ExperimentsClient = {
  start: fetchVariants,
  fetch: fetchVariants,
  setUser: () => {},
  variant: (key) => held[key] ?? {},
  all: () => held,
};
