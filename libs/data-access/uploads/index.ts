export { FileUploadQueueProvider, useFileUploadQueue, useUploadQueueState } from './FileUploadQueueProvider';
export { EntityType } from './uploadItem';
export { uploadImageToS3 } from './uploadImageToS3';
