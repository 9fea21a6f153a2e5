import { asyncStore } from '@libs/platform/storage/asyncStore';

import { Storage } from './storage';

/** "true" is from a version that copied the values and left them there. */
const STATE = 'migratedFromAsyncStorage';

/** Packages keep values of their own there, among them tokens and the experiments' last variants. */
const isForeign = (key: string) => /^(@|amp)/i.test(key);

const migrate = async () => {
  const state = Storage.getItem(STATE);
  if (state === 'moved') return;
  const keys = (await asyncStore.getAllKeys()).filter((key) => !isForeign(key));
  const values = state ? [] : await Promise.all(keys.map((key) => asyncStore.getItem(key)));
  keys.forEach((key, index) => {
    const value = values[index];
    // What is here already is newer.
    if (value && Storage.getItem(key) === null) Storage.setItemOrThrow(key, value);
  });
  // That store isn't encrypted, and the session's token was in it.
  await asyncStore.multiRemove(keys);
  Storage.setItemOrThrow(STATE, 'moved');
};

let migration: Promise<void> | undefined;

/** Moves here what earlier versions of the app have kept in their store. It runs once, and never fails. */
export const migrateFromAsyncStorage = () =>
  (migration ??= migrate().catch((error) =>
    console.warn('The values of the version before were not taken over:', error),
  ));
