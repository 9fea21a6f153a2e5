import { showAlert } from '@libs/platform/dialogs/dialogs';

/** The system's alert with "Cancel" and a destructive verb. */
export const askBefore = (title: string, message: string, verb: string, onPress: () => void) =>
  void showAlert(title, message, [
    { text: 'Cancel', style: 'cancel' },
    { text: verb, style: 'destructive', onPress },
  ]);
