import { showAlert } from '@libs/platform/dialogs/dialogs';
import { copyText } from '@libs/platform/sharing/clipboard';

/** False when the clipboard refused, as a browser's may. */
export const copyAndTell = async (what: 'Conversation' | 'Coordinates', text: string) => {
  const isCopied = await copyText(text);
  if (isCopied) void showAlert('Copied', `${what} copied to clipboard`);
  else void showAlert('Error', `${what} could not be copied. Please try again.`);
  return isCopied;
};
