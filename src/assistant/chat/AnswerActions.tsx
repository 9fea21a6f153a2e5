import { ampli } from '@libs/data-access/ampli';
import { TextLink } from '@libs/ui/buttons/TextLink';
import { MaterialIcon, type MaterialIconName } from '@libs/ui/icons';
import { Pressable, View } from 'react-native';

import { copyAndTell } from '@/assistant/copyAndTell';
import type { ChatMessage } from '@/assistant/model/messages';

import { useSendFeedback } from './useSendFeedback';

const Action = ({ icon, label, onPress }: { icon: MaterialIconName; label: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    className="size-11 items-center justify-center active:opacity-70"
  >
    <MaterialIcon name={icon} size={22} className="text-text-accent-01" />
  </Pressable>
);

const transcriptOf = (messages: ChatMessage[]) =>
  messages.map(({ role, content }) => `${role === 'user' ? 'User' : 'Assistant'}: ${content}`).join('\n\n');

interface Props {
  messages: ChatMessage[];
  conversationId?: string;
  openFeedback: () => void;
}

/** Under the latest answer: rate it, or copy the conversation. */
export const AnswerActions = ({ messages, conversationId, openFeedback }: Props) => {
  const { send } = useSendFeedback();
  const praise = () => {
    if (!conversationId) return;
    ampli.chatbotFeedbackPositive();
    void send({ conversationId, isPositiveOrNegative: true, cannedFeedback: null, feedback: null });
  };
  const complain = () => {
    ampli.chatbotFeedbackNegative();
    openFeedback();
  };
  const copy = async () => {
    if (await copyAndTell('Conversation', transcriptOf(messages))) ampli.chatbotResponseCopied();
  };
  return (
    <View className="flex-row items-center px-2">
      <Action icon="thumb-up-off-alt" label="Helpful" onPress={praise} />
      <Action icon="thumb-down-off-alt" label="Not helpful" onPress={complain} />
      <Action icon="content-copy" label="Copy conversation" onPress={copy} />
      <TextLink label="Submit feedback" onPress={openFeedback} className="ml-auto h-11 px-2" />
    </View>
  );
};
