import type { ApolloClient } from '@apollo/client';

import { GENERATE_COMMENT_SIGNED_UPLOAD_URL } from '../operations/commentOperations';
import { sendPicture, type Sign } from './sendPicture';

export const signForComment =
  (client: ApolloClient): Sign =>
  async (imageType) => {
    const { data } = await client.mutate({
      mutation: GENERATE_COMMENT_SIGNED_UPLOAD_URL,
      variables: { imageType },
    });
    return data?.generateCommentSignedUploadUrl;
  };

/** Sends the picture of a comment at once, past the queue. Completes with its public address. */
export const uploadImageToS3 = (client: ApolloClient, path: string, { timeout }: { timeout?: number } = {}) =>
  sendPicture(path, signForComment(client), timeout);
