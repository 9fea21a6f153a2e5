import { addBreadcrumb, captureMessage } from '@libs/platform/services/crashReports';

import type { UploadQueueItem } from './uploadItem';

const log = (
  level: 'info' | 'error',
  event: string,
  { id: itemId, entity, attemptCount }: UploadQueueItem,
  more: { errorMessage?: string; [field: string]: unknown } = {},
) => {
  const fields = { itemId, entity, attemptCount };
  console[level](`[FileUploadQueue] ${event}`, {
    timestamp: new Date().toISOString(),
    event,
    ...fields,
    ...more,
  });
  const data = more.errorMessage ? { ...fields, error: more.errorMessage } : fields;
  addBreadcrumb({ category: 'file-upload', message: event, level, data });
};

/** Tells the console and crash reports how far a picture has come. */
export const uploadLogger = {
  enqueued: (item: UploadQueueItem) => log('info', 'enqueued', item, { filePath: item.filePath }),
  processingStarted: (item: UploadQueueItem) =>
    log('info', 'processingStarted', item, { filePath: item.filePath }),
  uploadSuccess: (item: UploadQueueItem, publicUrl: string) =>
    log('info', 'uploadSuccess', item, { publicUrl }),
  retryScheduled: (item: UploadQueueItem, waitTimeMs: number) =>
    log('info', 'retryScheduled', item, { waitTimeMs }),
  permanentFailure(item: UploadQueueItem) {
    const { id: itemId, entity, attemptCount, failureReason, filePath } = item;
    log('error', 'permanentFailure', item, { filePath, errorMessage: failureReason });
    captureMessage(`Upload permanently failed: ${entity}`, 'error', {
      tags: { component: 'FileUploadQueue', entity },
      extra: { itemId, attemptCount, failureReason },
    });
  },
};
