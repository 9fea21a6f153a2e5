import { documentDirectory } from '@libs/platform/files';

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

const write = (key: string, items: UploadQueueItem[]) => Storage.setItem(key, JSON.stringify(items));

export const readQueue = () => read(QUEUE);
export const writeQueue = (items: UploadQueueItem[]) => write(QUEUE, items);

/** The pictures that were given up, oldest first. */
export const readFailed = () => read(FAILED);
/** Reads, changes and writes the list without a pause, so that no other change gets lost. */
export const changeFailed = (change: (failed: UploadQueueItem[]) => UploadQueueItem[]) =>
  write(FAILED, change(readFailed()));
