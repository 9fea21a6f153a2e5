import type { ApolloClient } from '@apollo/client';
import {
  MUTATION_DELETE_CONVERSATION,
  QUERY_CONVERSATION_HISTORY,
  QUERY_CONVERSATIONS,
} from '@libs/data-access/operations/assistant';

import { sourcesOf, summaryOf, withoutNulls } from '@/assistant/model/readAnswers';

import { ChatServiceError, notFoundError, withChatErrors } from './ChatServiceError';

const getConversations = (client: ApolloClient, limit?: number) =>
  withChatErrors({ unableTo: 'fetch conversations', checksSession: true }, async () => {
    const { data } = await client.query({
      query: QUERY_CONVERSATIONS,
      variables: { limit },
      fetchPolicy: 'network-only',
    });
    return withoutNulls(data?.conversations).map(summaryOf);
  });

const getConversationHistory = (client: ApolloClient, conversationId: string) =>
  withChatErrors(
    {
      unableTo: 'fetch conversation history',
      checksSession: true,
      denied: 'You do not have access to this conversation',
    },
    async () => {
      const { data } = await client.query({
        query: QUERY_CONVERSATION_HISTORY,
        variables: { conversationId },
        fetchPolicy: 'network-only',
      });
      if (!data?.conversation) throw notFoundError();
      const { metadata, messages } = data.conversation;
      return {
        metadata: metadata ? summaryOf(metadata) : undefined,
        messages: withoutNulls(messages).map(({ role, content, contextInfo }) => ({
          role,
          content,
          context_info: contextInfo
            ? {
                search_results: sourcesOf(contextInfo.searchResults),
                waterbody_uuids: contextInfo.waterbodyUuids ?? [],
                flow_station_ids: contextInfo.flowStationIds ?? [],
                weather_coordinates: contextInfo.weatherCoordinates ?? [],
              }
            : undefined,
        })),
      };
    },
  );

const deleteConversation = (client: ApolloClient, conversationId: string) =>
  withChatErrors(
    {
      unableTo: 'delete conversation',
      checksSession: true,
      denied: 'You do not have permission to delete this conversation',
    },
    async () => {
      const { data, error } = await client.mutate({
        mutation: MUTATION_DELETE_CONVERSATION,
        variables: { conversationId },
        errorPolicy: 'all',
      });
      if (data?.deleteConversation === false)
        throw new ChatServiceError(500, 'Deletion failed', 'Failed to delete conversation');
      if (error) throw error;
    },
  );

export const conversationService = { getConversations, getConversationHistory, deleteConversation };
