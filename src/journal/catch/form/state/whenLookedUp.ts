import { isOnline } from '@libs/platform/network/connectivity';

import type { createEntryStore } from './createEntryStore';

const LONGEST = 3000;

/**
 * Completes once no look-up is under way: who corrects a catch's time and saves at once would keep the weather of the
 * time before. It doesn't wait for a signal, nor for a slow server.
 */
export const whenLookedUp = (store: ReturnType<typeof createEntryStore>) =>
  new Promise<void>((resolve) => {
    const check = () => {
      const { fetchingRiver, fetchingWeather, fetchingFlow } = store.getState();
      if (!isOnline() || !(fetchingRiver || fetchingWeather || fetchingFlow)) end();
    };
    const end = () => {
      stop();
      clearTimeout(limit);
      resolve();
    };
    const stop = store.subscribe(check);
    const limit = setTimeout(end, LONGEST);
    check();
  });
