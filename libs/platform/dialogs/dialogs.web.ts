import { drawDialog } from './dialogQueue';
import type * as phone from './dialogs';

// React Native for Web's own alert does nothing, so DialogHost draws them all.

export const showAlert: typeof phone.showAlert = (
  title,
  message,
  buttons = [{ text: 'OK' }],
  { cancelable = false, onDismiss } = {},
) => drawDialog({ kind: 'alert', title, message, buttons, cancelable, onDismiss });

export const showActionSheet: typeof phone.showActionSheet = (buttons, { title, message } = {}) =>
  drawDialog({ kind: 'sheet', title, message, buttons, cancelable: true });
