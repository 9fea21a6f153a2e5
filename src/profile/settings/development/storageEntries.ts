import { AUTH_KEY } from '@libs/data-access/storage/keys';
import { mmkv, Storage } from '@libs/data-access/storage/storage';

export const stores = {
  Storage: { color: '#3B82F6', keys: Storage.getAllKeys, read: Storage.getItem, remove: Storage.removeItem },
  MMKV: { color: '#10B981', keys: mmkv.getAllKeys, read: mmkv.getString, remove: mmkv.delete },
};

export interface StorageEntry {
  key: string;
  value: string;
  type: keyof typeof stores;
  /** Its value is neither shown, nor searched, nor copied. */
  isSecret: boolean;
}

const MASK = '••••••••';

/** Whoever has the session's token is the user, so it never gets on the screen. */
export const withoutToken = (text: string) => {
  const token = Storage.getItem(AUTH_KEY);
  return token ? text.replaceAll(token, MASK) : text;
};

/** With their damaged copies. Older versions of the app have stored them without an owner. */
const waitingWork = /^(offline-mutation-queue|fileUploadQueue|failedUploads)/;

/** What waits for its owner outlasts their sign-out, and the reader may be somebody else. */
const isPrivate = (key: string, text: string) =>
  /token/i.test(key) || waitingWork.test(key) || text.includes('"owner":');

const readEntry = (type: StorageEntry['type'], key: string): StorageEntry[] => {
  try {
    const text = stores[type].read(key) || 'null';
    const isSecret = isPrivate(key, text);
    return [{ key, type, isSecret, value: isSecret ? MASK : withoutToken(text) }];
  } catch (error) {
    console.error(`Error reading "${key}":`, error);
    return [];
  }
};

/** Of both stores, by key. */
export const readEntries = () =>
  (['Storage', 'MMKV'] as const)
    .flatMap((type) => stores[type].keys().flatMap((key) => readEntry(type, key)))
    .toSorted((one, other) => one.key.localeCompare(other.key));

export const formatValue = (value: string) => {
  try {
    return JSON.stringify(JSON.parse(value), null, 2);
  } catch {
    return value;
  }
};
