import { useApolloClient, useQuery } from '@apollo/client/react';
import { QUERY_CONVERSATIONS } from '@libs/data-access/operations/assistant';
import { USER } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { useContext, useMemo } from 'react';
import { useStore } from 'zustand';

import { CastwiseContext } from './CastwiseProvider';
import { summaryOf, withoutNulls } from './model/readAnswers';
import { conversationService } from './services/conversationService';

const storedUserId = (): string => {
  try {
    const user = JSON.parse(Storage.getItem(USER) ?? '{}');
    return user.uuid || user.id || 'anonymous';
  } catch {
    return 'anonymous';
  }
};

/** The user's conversations, and what can be done with them. */
export const useCastwise = () => {
  const store = useContext(CastwiseContext);
  if (!store) throw new Error('useCastwise must be used within CastwiseProvider');
  const client = useApolloClient();
  const { data } = useQuery(QUERY_CONVERSATIONS, { fetchPolicy: 'cache-only' });
  const conversations = useMemo(() => withoutNulls(data?.conversations).map(summaryOf), [data]);

  const actions = useMemo(() => {
    const remember = (error: Error): never => {
      store.setState({ lastError: error });
      throw error;
    };
    return {
      getUserId: () => {
        const userId = store.getState().userId ?? storedUserId();
        store.setState({ userId });
        return userId;
      },
      setLocationPermissionGranted: (locationPermissionGranted: boolean) =>
        store.setState({ locationPermissionGranted }),
      loadConversations: (limit?: number) =>
        conversationService.getConversations(client, limit).catch(remember),
      getConversationHistory: (id: string) =>
        conversationService.getConversationHistory(client, id).catch(remember),
      deleteConversation: async (id: string) => {
        await conversationService.deleteConversation(client, id).catch(remember);
        client.cache.updateQuery({ query: QUERY_CONVERSATIONS }, (held) =>
          held
            ? { conversations: withoutNulls(held.conversations).filter((each) => each.conversationId !== id) }
            : undefined,
        );
      },
      clearError: () => store.setState({ lastError: undefined }),
    };
  }, [store, client]);

  return { ...useStore(store), conversations, ...actions };
};
