import type { ApolloClient } from '@apollo/client';
import type { SubmitChatRequestMutationVariables } from '@libs/data-access/generated/graphql';
import {
  MUTATION_SUBMIT_CHAT_REQUEST,
  QUERY_POLL_CHAT_REQUEST,
} from '@libs/data-access/operations/assistant';

import { ChatServiceError, toChatError, withChatErrors } from './ChatServiceError';

const wording = { unableTo: 'connect to the chat service' };

export const chatService = {
  /** Hands a question over. Its answer is polled for, under `clientRequestId`. */
  submitChatRequest: (
    client: ApolloClient,
    { clientRequestId, userMessage, conversationId, latitude, longitude }: SubmitChatRequestMutationVariables,
  ) =>
    withChatErrors(wording, async () => {
      const { data } = await client.mutate({
        mutation: MUTATION_SUBMIT_CHAT_REQUEST,
        variables: { clientRequestId, userMessage, conversationId, latitude, longitude },
      });
      if (!data?.createChat)
        throw new ChatServiceError(500, 'Invalid response from server', 'No data returned from chat service');
      return {
        message: data.createChat.message,
        api_gateway_request_id: data.createChat.apiGatewayRequestId,
      };
    }),
};

/**
 * What has become of a question; without a signal it waits for one. The cache, which outlasts the app, has no use for
 * the answer.
 */
export const pollOnce = async (client: ApolloClient, clientRequestId: string) => {
  const request = { query: QUERY_POLL_CHAT_REQUEST, variables: { clientRequestId } };
  const { data } = await client.query({ ...request, fetchPolicy: 'no-cache' }).catch((error) => {
    throw toChatError(error, wording);
  });
  return data?.pollChat ?? null;
};
