import { Awaited } from '@libs/ui/display/Awaited';
import { PullToRefresh } from '@libs/ui/display/PullToRefresh';
import { MaterialIcon } from '@libs/ui/icons';
import { FlatList, Pressable, Text, View } from 'react-native';

import type { ConversationSummary } from '@/assistant/model/messages';

import { ConversationListItem } from './ConversationListItem';

const Divider = () => <View className="mx-4 h-px bg-border-neutral-04" />;

const EmptyHistoryState = () => (
  <View className="flex-1 items-center justify-center gap-3 p-8">
    <View className="size-20 items-center justify-center rounded-full bg-background-neutral-02">
      <MaterialIcon name="history" size={40} className="text-icon-accent-01" />
    </View>
    <Text className="font-primary-700 text-20 text-text-neutral-01">No Conversations Yet</Text>
    <Text className="text-center font-secondary text-16 text-text-neutral-02">
      Start a conversation with Castwise and your chat history will appear here.
    </Text>
  </View>
);

interface Props {
  conversations: ConversationSummary[];
  isRefreshing: boolean;
  error: string | null;
  onRefresh: () => Promise<unknown>;
  onConversationPress: (conversationId: string) => void;
  onDeleteConversation: (conversationId: string) => void;
  onNewConversation: () => void;
}

export const ChatHistoryView = ({ conversations, isRefreshing, error, onRefresh, ...on }: Props) => {
  const missing = (
    <Awaited
      what="your conversations"
      query={{ loading: isRefreshing, error, refetch: onRefresh }}
      failedText={error ?? undefined}
    >
      <EmptyHistoryState />
    </Awaited>
  );
  return (
    <View className="flex-1">
      {error && !isRefreshing ? (
        missing
      ) : (
        <FlatList
          data={conversations}
          keyExtractor={({ conversation_id }) => conversation_id}
          contentContainerStyle={{ flexGrow: 1, paddingBottom: 132 }}
          refreshControl={<PullToRefresh onRefresh={onRefresh} />}
          ItemSeparatorComponent={Divider}
          ListEmptyComponent={missing}
          renderItem={({ item }) => (
            <ConversationListItem
              conversation={item}
              onPress={() => on.onConversationPress(item.conversation_id)}
              onDelete={() => on.onDeleteConversation(item.conversation_id)}
            />
          )}
        />
      )}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="New conversation"
        onPress={on.onNewConversation}
        className="absolute right-5 bottom-20 size-11 items-center justify-center rounded-xl bg-background-brand-01 active:opacity-70"
      >
        <MaterialIcon name="add" size={22} className="text-icon-brand-on-brand-01" />
      </Pressable>
    </View>
  );
};
