import { createMMKV } from 'react-native-mmkv';

import type * as phone from './asyncStore';

/** The phone's package would share all of `localStorage` with `keyValueStore`, and list its keys. */
const mmkv = createMMKV({ id: 'async' });

export const asyncStore: typeof phone.asyncStore = {
  getItem: async (key) => mmkv.getString(key) ?? null,
  setItem: async (key, value) => mmkv.set(key, value),
  removeItem: async (key) => void mmkv.remove(key),
  multiRemove: async (keys) => keys.forEach((key) => mmkv.remove(key)),
  getAllKeys: async () => mmkv.getAllKeys(),
};
