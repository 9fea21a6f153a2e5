import { openDatabaseAsync } from 'expo-sqlite';

import type * as phone from './database';

/** Only one tab can hold the files, and a tab that failed once has to be loaded again. */
export const openDatabase: typeof phone.openDatabase = (name) =>
  openDatabaseAsync(name).catch((cause: unknown) => {
    throw new Error('The app is open in another tab. Close that one and reload this page.', { cause });
  });
