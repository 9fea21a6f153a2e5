import { browserTable } from './browserTable';
import type * as phone from './largeStore';

const table = browserTable<string>('texts');

export const largeStore: typeof phone.largeStore = {
  getItem: async (key) => (await table.get(key)) ?? null,
  setItem: table.set,
  removeItem: table.delete,
};
