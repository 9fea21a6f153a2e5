import type { ApolloClient } from '@apollo/client';

import { sendPicture } from './sendPicture';
import { signForComment } from './signUpload';

/** Sends the picture of a comment at once, past the queue. Completes with its public address. */
export const uploadImageToS3 = (client: ApolloClient, path: string, options?: { timeout?: number }) =>
  sendPicture(path, signForComment(client), options);
