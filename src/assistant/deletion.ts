import { showAlert } from '@libs/platform/dialogs/dialogs';

/** True when the user has pressed `verb`. */
export const confirmDeletion = async (verb: string) =>
  (await showAlert('Delete Conversation', 'Are you sure you want to delete this conversation?', [
    { text: 'Cancel', style: 'cancel' },
    { text: verb, style: 'destructive' },
  ])) === 1;

export const tellFailedDeletion = () => void showAlert('Error', 'Failed to delete conversation');
