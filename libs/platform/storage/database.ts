import { openDatabaseAsync } from 'expo-sqlite';

export type { SQLiteDatabase as Database } from 'expo-sqlite';

/** Use the asynchronous calls only: the others freeze the app, and browsers lack them. */
export const openDatabase = (name: string) => openDatabaseAsync(name);
