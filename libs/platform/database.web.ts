import { openDatabaseAsync } from 'expo-sqlite';

import type * as phone from './database';

/** Only one tab can hold the file. Another works with an empty database that ends with it. */
export const openDatabase: typeof phone.openDatabase = (name) =>
  openDatabaseAsync(name).catch(() => openDatabaseAsync(':memory:'));
