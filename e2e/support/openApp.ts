import type { Page } from '@playwright/test';

import type { Simulation } from '../../libs/platform/simulator';
import { type Credentials, signIn } from './accounts';

/** The user that the local backend always has. */
export const paddler: Credentials = { email: 'paddler@tandrel.example', password: 'river-time' };

/** By the Madison River, with places, a gauge and a lake in view. */
const lastKnownLocation = JSON.stringify({ coords: { longitude: -111.69, latitude: 45.4 } });

export interface Opening {
  path?: string;
  /** The sample user unless somebody else, or nobody with null. */
  signedInAs?: Credentials | null;
  /** Entries of the phone's key-value store. The map starts at the `lastKnownLocation`. */
  stored?: Record<string, string>;
  /** What the phone pretends from the first moment on: its position, permissions, connection, … */
  phone?: Partial<Simulation>;
}

/** As after some runs of the app: the steps that it leads new users through are behind them. */
const settledIn = { sessionCount: '9', locationWhileInUse: 'true', aiTooltipV2Shown: 'true' };

/** Opens the app as it is after an earlier run. A reload keeps what the app itself has stored since. */
export const openApp = async (
  page: Page,
  { path = '/', signedInAs = paddler, stored, phone }: Opening = {},
) => {
  const token = signedInAs && (await signIn(page, signedInAs));
  await page.addInitScript(
    ({ entries, start }) => {
      globalThis.tandrelStart = start;
      if (sessionStorage.getItem('opened')) return;
      sessionStorage.setItem('opened', 'yes');
      for (const [key, value] of Object.entries(entries)) localStorage.setItem(`app\\${key}`, value);
    },
    {
      entries: { lastKnownLocation, ...settledIn, ...(token && { accessToken: token }), ...stored },
      start: phone,
    },
  );
  await page.goto(path);
};
