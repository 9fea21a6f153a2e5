import { pause } from '@libs/platform/pause';
import { captureException } from '@libs/platform/services/crashReports';
import { type Database, openDatabase } from '@libs/platform/storage/database';

import { tables } from './tables';

let database: Database | undefined;

const statements = Object.entries(tables).map(
  ([name, columns]) => [name, `CREATE TABLE ${name} (${columns})`] as const,
);

interface Table {
  name: string;
  /** The statement that made it, word for word. */
  sql: string;
}

/** The phone's database of records. Its tables stay empty: the map hands its records from screen to screen. */
export const appDataSource = {
  get isInitialized() {
    return database !== undefined;
  },
  initialize: async () => {
    database = await openDatabase('vkt');
  },
  /** Makes the tables as they should be: a table of an older app anew, or all of them, emptied. */
  synchronize: async (dropAll: boolean) => {
    const opened = database;
    if (!opened) throw new Error('The database is not open.');
    const found = await opened.getAllAsync<Table>(
      "SELECT name, sql FROM sqlite_master WHERE type = 'table' AND name NOT LIKE 'sqlite_%'",
    );
    const isKept = ({ name, sql }: Table) =>
      !dropAll && statements.some(([own, statement]) => own === name && statement === sql);
    const kept = found.filter(isKept).map(({ name }) => name);
    const changes = [
      ...found.filter((table) => !isKept(table)).map(({ name }) => `DROP TABLE "${name}"`),
      ...statements.filter(([name]) => !kept.includes(name)).map(([, statement]) => statement),
    ].join(';');
    await opened.withTransactionAsync(() => opened.execAsync(changes));
  },
};

const report = (message: string, error: unknown) => {
  console.debug(message, error);
  captureException(error, { extra: { message } });
};

/** Opens the database when it isn't open yet. Never fails: what needs the tables finds out by itself. */
export const initializeDb = async () => {
  if (appDataSource.isInitialized) return true;
  try {
    await appDataSource.initialize();
  } catch (error) {
    report('initializeDb', error);
    // Another tab or an update may hold the file for a moment.
    await pause(1000);
    return true;
  }
  await appDataSource.synchronize(false).catch((error) => report('initializeDb: synchronize', error));
  return true;
};
