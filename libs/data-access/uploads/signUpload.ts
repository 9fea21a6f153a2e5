import type { ApolloClient } from '@apollo/client';

import type { FilePrivacy } from '../generated/graphql';
import { GenerateUserImageSignedUploadUrlDocument } from '../operations/catches';
import { GENERATE_COMMENT_SIGNED_UPLOAD_URL } from '../operations/comments';
import { GENERATE_SIGNED_UPLOAD_URL } from '../operations/images';

/** Where the server lets a picture of this type be sent, and where everybody can read it then. */
export type Sign = (
  imageType: string,
) => Promise<{ signedUrl: string; publicUrl: string } | null | undefined>;

export const signUpload =
  (client: ApolloClient, filePrivacy: FilePrivacy): Sign =>
  async (imageType) => {
    const variables = { filePrivacy, imageType };
    const { data } = await client.mutate({ mutation: GENERATE_SIGNED_UPLOAD_URL, variables });
    return data?.generateSignedUploadUrl;
  };

export const signForComment =
  (client: ApolloClient): Sign =>
  async (imageType) => {
    const mutation = GENERATE_COMMENT_SIGNED_UPLOAD_URL;
    const { data } = await client.mutate({ mutation, variables: { imageType } });
    return data?.generateCommentSignedUploadUrl;
  };

export const signForCatch =
  (client: ApolloClient): Sign =>
  async (imageType) => {
    const mutation = GenerateUserImageSignedUploadUrlDocument;
    const { data } = await client.mutate({ mutation, variables: { imageType } });
    return data?.generateUserImageSignedUploadUrl;
  };
