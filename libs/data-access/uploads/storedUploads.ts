import { documentDirectory } from '@libs/platform/storage/files';
import { readRecords } from '@libs/platform/storage/readRecords';

import { setAside } from '../storage/setAside';
import { Storage } from '../storage/storage';
import type { UploadQueueItem } from './uploadItem';

const QUEUE = 'fileUploadQueue';
const FAILED = 'failedUploads';

/** An update of the app may have moved its folder: only a copy's name stays the same. */
const relocate = (item: UploadQueueItem): UploadQueueItem => ({
  ...item,
  filePath: `${documentDirectory}/${item.filePath.split('/').at(-1)}`,
});

const isWhole = ({ entity, id, filePath }: UploadQueueItem) =>
  [entity, id, filePath].every((text) => typeof text === 'string');

const read = (key: string) => {
  const text = Storage.getItem(key);
  const { records, isDamaged } = readRecords(text, isWhole);
  if (text && isDamaged) setAside(key, text, JSON.stringify(records));
  return records.map(relocate);
};

const write = (key: string, items: UploadQueueItem[]) => Storage.setItemOrThrow(key, JSON.stringify(items));

export const readQueue = () => read(QUEUE);
export const writeQueue = (items: UploadQueueItem[]) => write(QUEUE, items);

/** The pictures that were given up, oldest first. */
export const readFailed = () => read(FAILED);
export const writeFailed = (items: UploadQueueItem[]) => write(FAILED, items);
