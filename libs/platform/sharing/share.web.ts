import { showAlert } from '../dialogs/dialogs';
import { copyText } from './clipboard';
import type * as phone from './share';

/** Desktop browsers have no share sheet: there the text is copied. */
export const share: typeof phone.share = async ({ message }) => {
  if (!navigator.share) {
    const copied = await copyText(message);
    await showAlert(copied ? 'Copied to the clipboard' : 'Copy this text to share it', message);
    return true;
  }
  try {
    await navigator.share({ text: message });
    return true;
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return false;
    throw error;
  }
};
