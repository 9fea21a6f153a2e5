import { pause } from '@libs/platform/pause';

import type {
  ErrorListener,
  OfflineManager,
  OfflinePack,
  PackOptions,
  PackStatus,
  ProgressListener,
} from '../../offlineTypes';
import { mapSettings } from '../settings';
import { downloadPack } from './downloadPack';
import { TILE_LIMIT_MESSAGE } from './packFiles';
import { packCache, packRecords, type PackRecord } from './packRecords';

type Listeners = { onProgress: ProgressListener; onError?: ErrorListener };

const listeners = new Map<string, Listeners>();
const downloads = new Map<string, AbortController>();
/** Writing every single file's progress would slow the download down. */
const SAVE_EVERY = 25;
const UNTIL_FAILED_MS = 1000;

const toPack = ({ options: { name, bounds, metadata } }: PackRecord): OfflinePack => ({
  name,
  bounds: bounds.flat(),
  metadata: { ...metadata, name },
  status: async () => {
    const record = packRecords.get(name);
    if (!record) throw new Error(`There is no offline pack "${name}".`);
    return record.status;
  },
  resume: async () => start(name),
  pause: async () => stop(name),
});

const emptyStatus = (name: string): PackStatus => ({
  name,
  state: 'inactive',
  percentage: 0,
  completedResourceCount: 0,
  requiredResourceCount: 0,
  completedResourceSize: 0,
});

const start = (name: string) => {
  const record = packRecords.get(name);
  if (!record || downloads.has(name)) return;
  const { options } = record;
  const pack = toPack(record);
  const controller = new AbortController();
  downloads.set(name, controller);

  const report = (status: PackStatus) => {
    const isComplete = status.state === 'complete';
    if (isComplete || status.completedResourceCount % SAVE_EVERY === 0) packRecords.save({ options, status });
    listeners.get(name)?.onProgress(pack, status);
    if (isComplete) listeners.delete(name);
  };
  const run = async () => {
    // So that a test can see the message without a map of half the world.
    if (mapSettings().exposeMap && name.includes('too-big')) throw new Error(TILE_LIMIT_MESSAGE);
    await downloadPack(options, controller.signal, report);
  };
  run()
    .catch(async (error: Error) => {
      // A page that is left fails its requests too. That is no failure: the next start goes on from here.
      await pause(UNTIL_FAILED_MS);
      if (!controller.signal.aborted) listeners.get(name)?.onError?.(pack, { name, message: error.message });
      controller.abort(); // the other files of this run
    })
    .finally(() => {
      if (downloads.get(name) === controller) downloads.delete(name);
    });
};

const stop = (name: string) => {
  downloads.get(name)?.abort();
  downloads.delete(name);
};

const remove = async (name: string) => {
  stop(name);
  listeners.delete(name);
  packRecords.delete(name);
  await caches.delete(packCache(name));
};

/** Map areas to use without a network: files in Cache Storage, which the map reads when it gets no answer. */
export const offlineManager: OfflineManager = {
  createPack: async (options, onProgress, onError) => {
    const { name, styleURL, bounds } = options;
    if (!name || !styleURL || !bounds)
      throw new Error('An offline pack needs a name, a styleURL and bounds.');
    if (packRecords.get(name)) throw new Error(`Offline pack with name ${name} already exists.`);
    packRecords.save({ options, status: emptyStatus(name) });
    listeners.set(name, { onProgress, onError });
    start(name);
  },
  getPacks: async () => packRecords.all().map(toPack),
  getPack: async (name) => {
    const record = packRecords.get(name);
    return record && toPack(record);
  },
  deletePack: remove,
  resetDatabase: async () => {
    await Promise.all(packRecords.all().map(({ options }) => remove(options.name)));
  },
  subscribe: async (name, onProgress, onError) => {
    listeners.set(name, { onProgress, onError });
  },
  unsubscribe: (name) => {
    listeners.delete(name);
  },
};

/** Stores a pack whose download stopped at a percentage, as if the app had been closed then. */
export const seedPack = (options: PackOptions, percentage: number) =>
  packRecords.save({ options, status: { ...emptyStatus(options.name), percentage } });
