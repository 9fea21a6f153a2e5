import { getAppState, onAppStateChange } from '@libs/platform/device/appState';
import { isOnline } from '@libs/platform/network/connectivity';
import type { StoreApi } from 'zustand';

import type { Fetching } from './LookUps';

const LONGEST = 3000;

/**
 * Completes once no look-up is under way: who corrects a catch's time and saves at once would keep the weather of the
 * time before. It doesn't wait for a signal, nor for a slow server, nor once the user has left the app: the phone stops
 * its timers then, and may end it.
 */
export const whenLookedUp = (store: Pick<StoreApi<Fetching>, 'getState' | 'subscribe'>) =>
  new Promise<void>((resolve) => {
    const check = () => {
      const { fetchingRiver, fetchingWeather, fetchingFlow } = store.getState();
      const isWaiting = fetchingRiver || fetchingWeather || fetchingFlow;
      if (!isWaiting || !isOnline() || getAppState() !== 'active') end();
    };
    const end = () => {
      stops.forEach((stop) => stop());
      clearTimeout(limit);
      resolve();
    };
    const stops = [store.subscribe(check), onAppStateChange(check)];
    const limit = setTimeout(end, LONGEST);
    check();
  });
