import { ConfirmDeletion } from '@libs/ui/modals/ConfirmDeletion';
import { useState } from 'react';

import { MoreActionsSheet } from './MoreActionsSheet';

interface Props<Item> {
  /** "route" */
  subject: string;
  /** The sheet shows while there is one. */
  record?: Item;
  onClose: () => void;
  onEdit: (record: Item) => void;
  onDelete: (record: Item) => void;
}

/** Behind the three dots of a card. */
export const EditOrDelete = <Item,>({ subject, record, onClose, onEdit, onDelete }: Props<Item>) => {
  // An action runs once the sheet has closed, and is still about its record.
  const [last, setLast] = useState(record);
  if (record && record !== last) setLast(record);
  const [isAsking, setAsking] = useState(false);
  if (!last) return null;
  return (
    <>
      <MoreActionsSheet
        visible={!!record}
        onClose={onClose}
        actions={[
          {
            icon: 'pencil',
            title: 'Edit',
            accessibilityLabel: `Edit ${subject}.`,
            onPress: () => onEdit(last),
          },
          {
            icon: 'trash-can',
            title: 'Delete',
            accessibilityLabel: `Delete ${subject}.`,
            variant: 'danger',
            onPress: () => setAsking(true),
          },
        ]}
      />
      {isAsking && (
        <ConfirmDeletion subject={subject} onClose={() => setAsking(false)} onDelete={() => onDelete(last)} />
      )}
    </>
  );
};
