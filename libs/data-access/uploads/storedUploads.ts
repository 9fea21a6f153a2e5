import { documentDirectory, fileExists } from '@libs/platform/storage/files';

import { Storage } from '../storage/storage';
import type { UploadQueueItem } from './uploadItem';

const QUEUE = 'fileUploadQueue';
const FAILED = 'failedUploads';

/** An update of the app may have moved its folder: only a copy's name stays the same. */
const relocate = (item: UploadQueueItem): UploadQueueItem => ({
  ...item,
  filePath: `${documentDirectory}/${item.filePath.split('/').at(-1)}`,
});

const read = (key: string): UploadQueueItem[] => {
  try {
    return JSON.parse(Storage.getItem(key) ?? '[]').map(relocate);
  } catch (error) {
    // Damaged beyond use: new pictures must still find their place.
    console.error(`Failed to read ${key}:`, error);
    return [];
  }
};

const write = (key: string, items: UploadQueueItem[]) => Storage.setItemOrThrow(key, JSON.stringify(items));

export const readQueue = () => read(QUEUE);
export const writeQueue = (items: UploadQueueItem[]) => write(QUEUE, items);

/** The pictures that were given up, oldest first. */
export const readFailed = () => read(FAILED);
/** Reads, changes and writes the list without a pause, so that no other change gets lost. */
const changeFailed = (change: (failed: UploadQueueItem[]) => UploadQueueItem[]) =>
  write(FAILED, change(readFailed()));

export const addFailed = (item: UploadQueueItem) => changeFailed((failed) => [...failed, item]);

export const removeFailed = (removed: UploadQueueItem[]) => {
  const paths = new Set(removed.map(({ filePath }) => filePath));
  if (paths.size) changeFailed((failed) => failed.filter(({ filePath }) => !paths.has(filePath)));
};

/** A failed upload without its copy can't get another try. */
export const removeVanished = async () => {
  const vanished: UploadQueueItem[] = [];
  for (const item of readFailed()) if (!(await fileExists(item.filePath))) vanished.push(item);
  removeFailed(vanished);
};
