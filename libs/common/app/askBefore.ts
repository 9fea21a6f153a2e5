import { showAlert } from '@libs/platform/dialogs/dialogs';

/** The system's alert with "Cancel" and a destructive verb. True when the user has pressed the verb. */
export const isConfirmed = async (title: string, message: string, verb: string, onPress?: () => void) =>
  (await showAlert(title, message, [
    { text: 'Cancel', style: 'cancel' },
    { text: verb, style: 'destructive', onPress },
  ])) === 1;

/** The same, for who doesn't wait for the answer. */
export const askBefore = (title: string, message: string, verb: string, onPress: () => void) =>
  void isConfirmed(title, message, verb, onPress);
