import { isConfirmed } from '@libs/common/app/askBefore';
import { showAlert } from '@libs/platform/dialogs/dialogs';

/** True when the user has pressed `verb`. */
export const confirmDeletion = (verb: string) =>
  isConfirmed('Delete Conversation', 'Are you sure you want to delete this conversation?', verb);

export const tellFailedDeletion = () => void showAlert('Error', 'Failed to delete conversation');
