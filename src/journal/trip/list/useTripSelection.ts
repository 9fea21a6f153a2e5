import { useApolloClient } from '@apollo/client/react';
import { askBefore } from '@libs/common/app/askBefore';
import { tdAmpli } from '@libs/data-access/ampli';
import { errorText } from '@libs/data-access/client/errorText';
import { signedInUser } from '@libs/data-access/client/session';
import { forgetEnteredByHand } from '@libs/data-access/enteredByHand';
import { DELETE_JOURNAL_ENTRIES } from '@libs/data-access/operations/trips';
import { DeleteJournalEntries } from '@libs/data-access/updaters/tripJournal';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { isOnline } from '@libs/platform/network/connectivity';
import { useState } from 'react';

/** The trips that are ticked, and their deletion. `selected` is null outside the selection mode. */
export const useTripSelection = () => {
  const client = useApolloClient();
  const [selected, select] = useState<readonly string[] | null>(null);
  const [isDeleting, setDeleting] = useState(false);

  const remove = async (uuids: string[], what: string) => {
    // Without a signal the answer may take a day. The trips have left the list, and the user can go on.
    const waits = isOnline();
    if (waits) setDeleting(true);
    else select(null);
    try {
      await client.mutate({
        mutation: DELETE_JOURNAL_ENTRIES,
        variables: { uuids },
        ...DeleteJournalEntries(client),
      });
      tdAmpli.paddleJournalEntriesBulkDeleted({ deleted_count: uuids.length });
      forgetEnteredByHand(uuids);
      if (waits) select(null);
    } catch (error) {
      if (signedInUser())
        void showAlert('Error', `Failed to delete ${what}: ${errorText(error, 'Unknown error')}`);
    }
    if (waits) setDeleting(false);
  };

  const deleteSelected = () => {
    if (!selected?.length) return;
    const what = `${selected.length} ${selected.length === 1 ? 'entry' : 'entries'}`;
    askBefore(`Delete ${what}?`, 'This cannot be undone.', 'Delete', () => void remove([...selected], what));
  };

  return { selected, select, isDeleting, deleteSelected };
};
