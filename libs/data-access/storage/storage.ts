import { keyValueStore } from '@libs/platform/storage/keyValueStore';
import { parseJson } from '@libs/platform/storage/parseJson';

/** The raw store, for numbers and for what is read before the first screen is drawn. */
export const mmkv = keyValueStore;

/**
 * What the app keeps between runs, as texts: flags are "true" or "false", lists and records JSON that each
 * reader parses itself. All features share one key space; the names stand in keys.ts.
 */
export const Storage = {
  getItem: (key: string) => mmkv.getString(key) ?? null,
  /** For preferences, counters and marks: a full store forgets the new value, and the app goes on. */
  setItem: (key: string, value: string) => {
    try {
      mmkv.set(key, value);
    } catch (error) {
      console.warn(error);
    }
  },
  /** For what a user made: throws a `StoreFullError` when there is no room, and the user must hear of it. */
  setItemOrThrow: (key: string, value: string) => mmkv.set(key, value),
  removeItem: (key: string) => mmkv.delete(key),
  multiRemove: (keys: string[]) => keys.forEach((key) => mmkv.delete(key)),
  getAllKeys: () => mmkv.getAllKeys(),
};

/** A list that is kept as JSON. What can't be read counts as empty. */
export const readStoredList = (key: string): unknown[] => {
  const stored = parseJson(Storage.getItem(key));
  return Array.isArray(stored) ? stored : [];
};

type VisibilityKind =
  | 'UGC_VISIBILITIES'
  | 'POI_VISIBILITIES'
  | 'OVERLAY_VISIBILITIES'
  | 'SPECIES_VISIBILITIES';

/** Keeps which of the map's layers of a kind are shown. */
export const updateStorageVisibilityValues = (
  kind: VisibilityKind,
  values: Partial<Record<string, boolean>>,
) => Storage.setItem(kind, JSON.stringify(values));
