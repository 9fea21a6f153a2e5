import type { OperationVariables } from '@apollo/client';
import { useTrackedWrite } from '@libs/data-access/client/trackedWrite';
import type { Journalled } from '@libs/data-access/updaters/updaterOf';
import { ErrorToast, SuccessToast, ToastContext } from '@libs/ui/toasts';
import { useContext } from 'react';

/**
 * Deletes a record and says so. Returns whether it is gone from the phone. The server follows when it can; if it
 * refuses, the record is back.
 */
export const useDeleteRecord = <Data, Variables extends OperationVariables>(
  mutation: Journalled<Data, Variables>,
) => {
  const send = useTrackedWrite(mutation);
  const { showToast } = useContext(ToastContext);
  return (
    variables: Variables,
    name: string,
    refusedText = `Failed to delete ${name}, please try again.`,
  ) => {
    try {
      send(variables, { refusedText });
    } catch (error) {
      console.error('A record was not deleted:', error);
      showToast(<ErrorToast>{refusedText}</ErrorToast>, 3000);
      return false;
    }
    showToast(<SuccessToast>{`${name} has been deleted.`}</SuccessToast>, 3000);
    return true;
  };
};
