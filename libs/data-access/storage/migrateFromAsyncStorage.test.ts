import { asyncStore } from '@libs/platform/storage/asyncStore';

import { migrateFromAsyncStorage } from './migrateFromAsyncStorage';
import { Storage } from './storage';

test('what earlier versions kept moves over, behind what is newer, and leaves no token in the clear', async () => {
  for (const key of ['accessToken', 'theme', '@vendor']) await asyncStore.setItem(key, 'old');
  Storage.setItem('theme', 'new');
  await migrateFromAsyncStorage();
  expect(['accessToken', 'theme', '@vendor'].map(Storage.getItem)).toEqual(['old', 'new', null]);
  expect(await asyncStore.getAllKeys()).toEqual(['@vendor']);
});
