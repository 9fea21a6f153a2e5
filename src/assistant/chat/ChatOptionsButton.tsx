import { showAlert } from '@libs/platform/dialogs/dialogs';
import { openSupportChat } from '@libs/platform/services/supportChat';
import { HeaderButton } from '@libs/ui/buttons/HeaderButton';
import { MaterialIcon } from '@libs/ui/icons';

import { confirmDeletion, tellFailedDeletion } from '@/assistant/deletion';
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
    <HeaderButton accessibilityLabel="Options" onPress={offer} hitSlop={10} className="mr-3 size-10">
      <MaterialIcon name="more-horiz" size={24} className="text-icon-accent-01" />
    </HeaderButton>
  );
};
