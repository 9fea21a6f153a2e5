// @vitest-environment node
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';

import { recordedCalls } from '@libs/platform/services/recorder';
import type * as platform from '@libs/platform/storage/database';

import { appDataSource, initializeDb } from './database';

/** The SQLite of the browser build, without the worker around it. */
const openInMemory = async () => {
  const folder = join(dirname(createRequire(import.meta.url).resolve('expo-sqlite/package.json')), 'web');
  const load = (name: string) => import(/* @vite-ignore */ join(folder, 'wa-sqlite', name));
  const { default: start } = await load('wa-sqlite.js');
  const module = await start({ wasmBinary: readFileSync(join(folder, 'wa-sqlite/wa-sqlite.wasm')) });
  const sqlite = (await load('sqlite-api.js')).Factory(module);
  sqlite.vfs_register(await (await load('MemoryVFS.js')).MemoryVFS.create('memory', module), true);
  const file = await sqlite.open_v2('vkt');
  const execAsync = (source: string): Promise<void> => sqlite.exec(file, source);
  return {
    execAsync,
    getAllAsync: async (source: string) => {
      const rows: object[] = [];
      await sqlite.exec(file, source, (values: unknown[], names: string[]) => {
        rows.push(Object.fromEntries(names.map((name, i) => [name, values[i]])));
      });
      return rows;
    },
    withTransactionAsync: async (task: () => Promise<void>) => {
      await execAsync('BEGIN');
      await task();
      await execAsync('COMMIT');
    },
  };
};

const opening = vi.hoisted(() => vi.fn<(name: string) => Promise<unknown>>());
vi.mock('@libs/platform/storage/database', () => ({ openDatabase: opening as typeof platform.openDatabase }));

const rowsOf = async (database: Awaited<ReturnType<typeof openInMemory>>, source: string) =>
  (await database.getAllAsync(source)).map((row) => Object.values(row)[0]);

test('the tables are made, emptied and brought up to date', async () => {
  const database = await openInMemory();
  const namesOf = (table: string) => rowsOf(database, `SELECT name FROM pragma_table_info('${table}')`);

  vi.spyOn(console, 'debug').mockReturnValue();
  vi.useFakeTimers();
  opening.mockRejectedValueOnce(new Error('The file is taken.'));
  const failed = initializeDb();
  await vi.advanceTimersByTimeAsync(1000);
  await expect(failed).resolves.toBe(true);
  vi.useRealTimers();
  expect(recordedCalls('crashReports')[0]?.args[1]).toEqual({ extra: { message: 'initializeDb' } });
  await expect(appDataSource.synchronize(true)).rejects.toThrow('not open');

  opening.mockResolvedValue(database);
  await initializeDb();
  await initializeDb();
  expect(opening).toHaveBeenCalledTimes(2);
  expect(await rowsOf(database, "SELECT name FROM sqlite_master WHERE type = 'table' ORDER BY name")).toEqual(
    [
      'body_of_water',
      'comment',
      'conservation_observation',
      'flow_station',
      'journal_entry',
      'my_place',
      'point_of_interest',
      'resource',
      'species_list',
      'sqlite_sequence',
      'state_regulation',
    ],
  );
  expect(await namesOf('comment')).toEqual(expect.arrayContaining(['bodyOfWaterId', 'pointOfInterestId']));

  const countWaters = () => rowsOf(database, 'SELECT count(*) FROM body_of_water');
  await database.execAsync("INSERT INTO body_of_water (id, name) VALUES (1, 'Madison')");
  await database.execAsync('DROP TABLE resource; CREATE TABLE resource (old integer)');
  await appDataSource.synchronize(false);
  expect(await namesOf('resource')).toContain('bodyOfWaterId');
  expect(await countWaters()).toEqual([1]);
  await appDataSource.synchronize(true);
  expect(await countWaters()).toEqual([0]);
});
