import { errorText } from '@libs/data-access/client/errorText';
import { isOnline, onConnectivityChange } from '@libs/platform/network/connectivity';
import type { ScreenProps } from '@libs/ui/navigation/routes';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { tellFailedDeletion } from '@/assistant/deletion';
import { useCastwise } from '@/assistant/useCastwise';

import { ChatHistoryView } from './ChatHistoryView';

/** The user's conversations. What the phone has shows at once, and is renewed whenever the screen comes up or the signal returns. */
export const ChatHistoryScreen = ({ navigation }: ScreenProps<'CastwiseHistory'>) => {
  const { conversations, loadConversations, deleteConversation } = useCastwise();
  const [isRefreshing, setRefreshing] = useState(true);
  const [error, setError] = useState<string | null>(null);

  const refresh = useCallback(async () => {
    // It would fail at once, and hide what the phone has.
    if (!isOnline()) return;
    setRefreshing(true);
    setError(await loadConversations().then(() => null, errorText));
    setRefreshing(false);
  }, [loadConversations]);
  useFocusEffect(
    useCallback(() => {
      void refresh();
      return onConnectivityChange(() => void refresh());
    }, [refresh]),
  );

  return (
    <ChatHistoryView
      conversations={conversations}
      isRefreshing={isRefreshing}
      error={error}
      onRefresh={refresh}
      onConversationPress={(conversationId) => navigation.navigate('CastwiseChat', { conversationId })}
      onDeleteConversation={(conversationId) =>
        void deleteConversation(conversationId).catch(tellFailedDeletion)
      }
      onNewConversation={() => navigation.navigate('CastwiseChat')}
    />
  );
};
