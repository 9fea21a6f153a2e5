import { openStore } from './openStore';

/** The store had no room: nothing was written, and the value before is still there. */
export class StoreFullError extends Error {
  override name = 'StoreFullError';
}

/** In the browser this is `localStorage`, which holds some 5 MB in all: large values belong in `largeStore`. */
const mmkv = openStore('app');

/** Small values that last, read and written at once. */
export const keyValueStore = {
  /** Throws a `StoreFullError` when there is no room. */
  set(key: string, value: string | number) {
    try {
      mmkv.set(key, value);
    } catch (cause) {
      throw new StoreFullError(`No room to store "${key}".`, { cause });
    }
  },
  getString: (key: string) => mmkv.getString(key),
  getNumber: (key: string) => mmkv.getNumber(key),
  getAllKeys: () => mmkv.getAllKeys(),
  delete: (key: string) => void mmkv.remove(key),
};
