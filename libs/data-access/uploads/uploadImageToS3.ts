import type { ApolloClient } from '@apollo/client';

import { sendPicture } from './sendPicture';
import { signForComment } from './signUpload';

/**
 * Sends the picture of a comment at once, past the queue. Completes with its public address. No screen uses it:
 * pictures go through the upload queue.
 */
export const uploadImageToS3 = (client: ApolloClient, path: string, options?: { timeout?: number }) =>
  sendPicture(path, signForComment(client), options);
