import type { OperationVariables } from '@apollo/client';
import { useTrackedWrite } from '@libs/data-access/client/trackedWrite';
import type { Journalled } from '@libs/data-access/updaters/updaterOf';
import { useTell } from '@libs/ui/toasts/useTell';

/**
 * Deletes a record and says so. Returns whether it is gone from the phone. The server follows when it can; if it
 * refuses, the record is back.
 */
export const useDeleteRecord = <Data, Variables extends OperationVariables>(
  mutation: Journalled<Data, Variables>,
) => {
  const send = useTrackedWrite(mutation);
  const tell = useTell(3000);
  return (
    variables: Variables,
    name: string,
    refusedText = `Failed to delete ${name}, please try again.`,
  ) => {
    try {
      send(variables, { refusedText });
    } catch (error) {
      console.error('A record was not deleted:', error);
      tell.problem(refusedText);
      return false;
    }
    tell.success(`${name} has been deleted.`, 3000);
    return true;
  };
};
