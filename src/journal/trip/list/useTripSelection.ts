import { useApolloClient } from '@apollo/client/react';
import { askBefore } from '@libs/common/app/askBefore';
import { tdAmpli } from '@libs/data-access/ampli';
import { errorText } from '@libs/data-access/client/errorText';
import { journalledRecords } from '@libs/data-access/client/journal';
import { signedInUser } from '@libs/data-access/client/session';
import { forgetEnteredByHand } from '@libs/data-access/enteredByHand';
import { DELETE_JOURNAL_ENTRIES } from '@libs/data-access/operations/trips';
import { DeleteJournalEntries } from '@libs/data-access/updaters/tripJournal';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { isOnline } from '@libs/platform/network/connectivity';
import { useState } from 'react';

import { useRemoveTrip } from '@/journal/trip/shared/useDeleteTrip';

const countDeleted = ({ length }: string[]) =>
  tdAmpli.paddleJournalEntriesBulkDeleted({ deleted_count: length });

/** The trips that are ticked, and their deletion. `selected` is null outside the selection mode. */
export const useTripSelection = () => {
  const client = useApolloClient();
  const removeTrip = useRemoveTrip();
  const [selected, select] = useState<readonly string[] | null>(null);
  const [isDeleting, setDeleting] = useState(false);

  /**
   * What has to wait is journalled, as a single deletion is, and so outlives the app: what was shared without a signal
   * would be published after a restart.
   */
  const removeLater = (uuids: string[]) => {
    for (const uuid of uuids)
      removeTrip(uuid, {
        onGone: () => select(null),
        onConfirmed: () => uuid === uuids.at(-1) && countDeleted(uuids),
      });
  };

  const remove = async (uuids: string[], what: string) => {
    const unsent = journalledRecords(() => true);
    if (!isOnline() || uuids.some((uuid) => unsent.has(uuid))) return removeLater(uuids);
    setDeleting(true);
    try {
      await client.mutate({
        mutation: DELETE_JOURNAL_ENTRIES,
        variables: { uuids },
        ...DeleteJournalEntries(client),
      });
      countDeleted(uuids);
      forgetEnteredByHand(uuids);
      select(null);
    } catch (error) {
      if (signedInUser())
        void showAlert('Error', `Failed to delete ${what}: ${errorText(error, 'Unknown error')}`);
    }
    return setDeleting(false);
  };

  const deleteSelected = () => {
    if (!selected?.length) return;
    const what = `${selected.length} ${selected.length === 1 ? 'entry' : 'entries'}`;
    askBefore(`Delete ${what}?`, 'This cannot be undone.', 'Delete', () => void remove([...selected], what));
  };

  return { selected, select, isDeleting, deleteSelected };
};
