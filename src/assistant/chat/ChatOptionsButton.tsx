import { showAlert } from '@libs/platform/dialogs/dialogs';
import { openSupportChat } from '@libs/platform/services/supportChat';

import { confirmDeletion, tellFailedDeletion } from '@/assistant/deletion';
import { RoundHeaderButton } from '@/assistant/RoundHeaderButton';
import { useCastwise } from '@/assistant/useCastwise';

interface Props {
  /** A new conversation has none until its first answer. */
  conversationId?: string;
  openFeedback: () => void;
  onDeleted: () => void;
}

export const ChatOptionsButton = ({ conversationId, openFeedback, onDeleted }: Props) => {
  const { deleteConversation } = useCastwise();
  const remove = async () => {
    if (conversationId && (await confirmDeletion('Yes')))
      await deleteConversation(conversationId).then(onDeleted, tellFailedDeletion);
  };
  const offer = () =>
    void showAlert(
      'Options',
      '',
      [
        { text: 'Delete conversation', style: 'destructive', onPress: remove },
        { text: 'Mark as unhelpful', onPress: openFeedback },
        { text: 'Submit feedback', onPress: openFeedback },
        { text: 'Contact support', onPress: () => void openSupportChat().catch(console.warn) },
        { text: 'Cancel', style: 'cancel' },
      ],
      { cancelable: true },
    );
  return (
    <RoundHeaderButton
      icon="more-horiz"
      iconClassName="text-icon-accent-01"
      label="Options"
      onPress={offer}
    />
  );
};
