import { askBefore } from '@libs/common/app/askBefore';
import { errorText } from '@libs/data-access/client/errorText';
import { useTrackedWrite } from '@libs/data-access/client/trackedWrite';
import { forgetEnteredByHand } from '@libs/data-access/enteredByHand';
import { DELETE_JOURNAL_ENTRY } from '@libs/data-access/operations/trips';
import { showAlert } from '@libs/platform/dialogs/dialogs';

import { reportFailure } from './reportFailure';

const FAILED = 'Failed to delete entry: ';

interface Steps {
  /** It is gone from the phone: time to leave. */
  onGone: () => void;
  /** The server agrees, perhaps much later. */
  onConfirmed?: () => void;
}

/** Deletes a trip with or without a signal. */
export const useRemoveTrip = () => {
  const send = useTrackedWrite(DELETE_JOURNAL_ENTRY);
  return (uuid: string, { onGone, onConfirmed }: Steps) => {
    try {
      send({ uuid }, { refusedText: FAILED }).answered.then(
        () => {
          forgetEnteredByHand([uuid]);
          return onConfirmed?.();
        },
        (error) => reportFailure('delete', error, uuid),
      );
    } catch (error) {
      reportFailure('delete', error, uuid);
      return void showAlert('Error', FAILED + errorText(error));
    }
    return onGone();
  };
};

/** Asks first. */
export const useDeleteTrip = () => {
  const remove = useRemoveTrip();
  return (uuid: string, steps: Steps) =>
    askBefore(
      'Delete Entry',
      'Are you sure you want to delete this journal entry? This cannot be undone.',
      'Delete',
      () => remove(uuid, steps),
    );
};
