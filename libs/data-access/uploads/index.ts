export { FileUploadQueueProvider, useFileUploadQueue, useUploadQueueState } from './FileUploadQueueProvider';
export { EntityType } from './uploadItem';
export { uploadImageToS3 } from './uploadImageToS3';
// For pictures that are sent while their form is open, such as an avatar.
export { signUpload } from './signUpload';
