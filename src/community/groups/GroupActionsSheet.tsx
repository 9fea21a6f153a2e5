import { useMutation } from '@apollo/client/react';
import { useRefetch } from '@libs/common/app/useRefetch';
import { useWrite } from '@libs/common/app/useWrite';
import { DELETE_PADDLE_GROUP } from '@libs/data-access/operations/paddleGroups';
import { type MoreAction, MoreActionsSheet } from '@libs/ui/sheets/actionSheet/MoreActionsSheet';
import { useState } from 'react';

import { GROUP_LISTS, type PaddleGroup } from '@/community/model/groups';
import { ConfirmModal } from '@/community/shared/ConfirmModal';
import { DeletingSpinner } from '@/community/shared/DeletingSpinner';
import { deleteAction, editAction } from '@/community/shared/recordActions';

import { useMembership } from './useMembership';

interface Props {
  visible: boolean;
  onClose: () => void;
  group: Pick<PaddleGroup, 'uuid' | 'name' | 'role'>;
  onEdit: () => void;
  onDeleted: () => void;
  onLeft: () => void;
}

/** The menu of a group for its members. */
export const GroupActionsSheet = ({ group, onEdit, onDeleted, onLeft, ...sheet }: Props) => {
  const [asking, setAsking] = useState<'leave' | 'delete'>();
  const [deleteGroup] = useMutation(DELETE_PADDLE_GROUP);
  const { leave } = useMembership(group.uuid);
  const refetch = useRefetch();
  const { write, isBusy } = useWrite();

  const remove = async () => {
    await deleteGroup({ variables: { uuid: group.uuid } });
    void refetch(...GROUP_LISTS);
    onDeleted();
  };
  const leaveAction: MoreAction = {
    icon: 'right-from-bracket',
    title: 'Leave Group',
    subtitle: 'Remove yourself from this group',
    accessibilityLabel: 'Leave this group',
    onPress: () => setAsking('leave'),
  };
  const actions =
    group.role === 'admin'
      ? [editAction('group', onEdit), leaveAction, deleteAction('group', () => setAsking('delete'))]
      : [leaveAction];

  return (
    <>
      <MoreActionsSheet {...sheet} actions={actions} />
      {asking === 'leave' && (
        <ConfirmModal
          title="Leave Group?"
          text={`Are you sure you want to leave ${group.name}?`}
          verb="Leave"
          onClose={() => setAsking(undefined)}
          onConfirm={() => leave(onLeft)}
        />
      )}
      {asking === 'delete' && (
        <ConfirmModal
          title="Delete Group?"
          text="This will remove the group for all members. This cannot be undone."
          verb="Delete"
          onClose={() => setAsking(undefined)}
          onConfirm={() => write(remove, 'Could not delete the group. Please try again.')}
        />
      )}
      {isBusy && <DeletingSpinner />}
    </>
  );
};
