import type { ApolloClient } from '@apollo/client';
import { asyncStore } from '@libs/platform/storage/asyncStore';

import { forgetAllSent } from '../enteredByHand';
import { forgetUser } from '../storage/forget';
import { ALL_CLEARABLE_STORAGE_KEYS, HAZARD_CONFIRMED_PREFIX } from '../storage/keys';
import { migrateFromAsyncStorage } from '../storage/migrateFromAsyncStorage';
import { Storage } from '../storage/storage';
import { PersistedCache } from './PersistedCache';

/**
 * Removes what this phone knows of its user. Writes that still wait for the server stay: they belong to their
 * user, and go out once he signs in again.
 */
export const clearAllLocalStorageAndCache = async (client: ApolloClient) => {
  // Or else it could bring back what is removed here.
  await migrateFromAsyncStorage();
  const clear = async () => {
    Storage.multiRemove(ALL_CLEARABLE_STORAGE_KEYS);
    Storage.multiRemove(Storage.getAllKeys().filter((key) => key.startsWith(HAZARD_CONFIRMED_PREFIX)));
    forgetAllSent();
    const steps = await Promise.allSettled([
      asyncStore.multiRemove(ALL_CLEARABLE_STORAGE_KEYS),
      forgetUser(),
    ]);
    // After the features, which may have shown something in it until then, and whether or not they succeeded.
    await client.clearStore();
    for (const step of steps) if (step.status === 'rejected') throw step.reason;
  };
  const { cache } = client;
  await (cache instanceof PersistedCache ? cache.purgeAfter(clear) : clear());
};
