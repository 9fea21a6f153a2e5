import { useMutation } from '@apollo/client/react';
import { useRefetch } from '@libs/common/app/useRefetch';
import { useWrite } from '@libs/common/app/useWrite';
import { DELETE_EVENT } from '@libs/data-access/operations/events';
import { MoreActionsSheet } from '@libs/ui/sheets/actionSheet/MoreActionsSheet';
import { useState } from 'react';

import { EVENT_LISTS } from '@/community/model/events';
import { ConfirmModal } from '@/community/shared/ConfirmModal';
import { DeletingSpinner } from '@/community/shared/DeletingSpinner';
import { deleteAction, editAction } from '@/community/shared/recordActions';

interface Props {
  visible: boolean;
  onClose: () => void;
  event: { uuid: string };
  onEdit: () => void;
  onDeleted: () => void;
}

/** The menu of an event for who made it. */
export const EventActionsSheet = ({ event, onEdit, onDeleted, ...sheet }: Props) => {
  const [deleteEvent] = useMutation(DELETE_EVENT);
  const refetch = useRefetch();
  const { write, isBusy } = useWrite();
  const [isAsking, setAsking] = useState(false);
  const remove = async () => {
    await deleteEvent({ variables: { uuid: event.uuid } });
    void refetch(...EVENT_LISTS);
    onDeleted();
  };
  return (
    <>
      <MoreActionsSheet
        {...sheet}
        actions={[editAction('event', onEdit), deleteAction('event', () => setAsking(true))]}
      />
      {isAsking && (
        <ConfirmModal
          title="Delete Event?"
          text="This will remove the event for all attendees. This cannot be undone."
          verb="Delete"
          onClose={() => setAsking(false)}
          onConfirm={() => write(remove, 'Could not delete the event. Please try again.')}
        />
      )}
      {isBusy && <DeletingSpinner />}
    </>
  );
};
