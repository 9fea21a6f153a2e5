import { asyncStore } from '@libs/platform/storage/asyncStore';

import { Storage } from './storage';

/** As at a start of the app. */
const migrate = async () => {
  vi.resetModules();
  await (await import('./migrateFromAsyncStorage')).migrateFromAsyncStorage();
};

test('what earlier versions kept moves over, behind what is newer, and leaves no token in the clear', async () => {
  for (const key of ['accessToken', 'theme', 'amp-exp-vendor']) await asyncStore.setItem(key, 'old');
  Storage.setItem('theme', 'new');
  await migrate();
  expect(['accessToken', 'theme', 'amp-exp-vendor'].map(Storage.getItem)).toEqual(['old', 'new', null]);
  expect(await asyncStore.getAllKeys()).toEqual(['amp-exp-vendor']);

  // One version has only copied them.
  Storage.setItem('migratedFromAsyncStorage', 'true');
  for (const key of ['accessToken', 'removedSince']) await asyncStore.setItem(key, 'old');
  await migrate();
  expect(await asyncStore.getAllKeys()).toEqual(['amp-exp-vendor']);
  expect(Storage.getItem('removedSince')).toBeNull();
});
