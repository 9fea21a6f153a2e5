/*
 * Keeps the pack records in memory and mirrors them to localStorage under one key. Reads are
 * answered from memory; `save` and `delete` build a new object for `change`, which swaps it in and
 * writes all of it out.
 */
import type { PackOptions, PackStatus } from '../../offlineTypes';

export type PackRecord = { options: PackOptions; status: PackStatus };

const KEY = 'offline-map-packs';

const read = (): Record<string, PackRecord> => {
  try {
    return JSON.parse(localStorage.getItem(KEY) ?? '{}') as Record<string, PackRecord>;
  } catch {
    // Unreadable JSON counts as no packs, as does an absent entry.
    return {};
  }
};
let records = read();
const change = (next: typeof records) => {
  records = next;
  localStorage.setItem(KEY, JSON.stringify(records));
};

/** What is known of each pack. Its files are in Cache Storage, under `packCache`. */
export const packRecords = {
  all: () => Object.values(records),
  get: (name: string): PackRecord | undefined => records[name],
  save: (record: PackRecord) => change({ ...records, [record.options.name]: record }),
  delete: (name: string) =>
    change(Object.fromEntries(Object.entries(records).filter(([each]) => each !== name))),
};

export const packCache = (name: string) => `offline-map-pack ${name}`;
