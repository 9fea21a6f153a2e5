import { createMMKV } from 'react-native-mmkv';

const mmkv = createMMKV({ id: 'large' });

/** Texts of any length that last, such as a persisted cache. */
export const largeStore = {
  getItem: async (key: string): Promise<string | null> => mmkv.getString(key) ?? null,
  setItem: async (key: string, value: string) => mmkv.set(key, value),
  removeItem: async (key: string): Promise<void> => {
    mmkv.remove(key);
  },
};
