import type { Route } from '@libs/common/records/Route';
import { MoreActionsSheet } from '@libs/ui/sheets/actionSheet/MoreActionsSheet';
import { useState } from 'react';

import { ConfirmRouteDeletion } from '@/routes/saved/useDeleteRoute';

interface Props {
  /** The sheet shows while there is one. */
  route?: Route;
  onClose: () => void;
  onEdit: (route: Route) => void;
  onDelete: (route: Route) => void;
}

/** Behind the three dots of a card. */
export const RouteMore = ({ route, onClose, onEdit, onDelete }: Props) => {
  // An action runs once the sheet has closed, and is still about its route.
  const [last, setLast] = useState(route);
  if (route && route !== last) setLast(route);
  const [isAsking, setAsking] = useState(false);
  if (!last) return null;
  return (
    <>
      <MoreActionsSheet
        visible={!!route}
        onClose={onClose}
        actions={[
          { icon: 'pencil', title: 'Edit', accessibilityLabel: 'Edit route.', onPress: () => onEdit(last) },
          {
            icon: 'trash-can',
            title: 'Delete',
            accessibilityLabel: 'Delete route.',
            variant: 'danger',
            onPress: () => setAsking(true),
          },
        ]}
      />
      {isAsking && <ConfirmRouteDeletion onClose={() => setAsking(false)} onDelete={() => onDelete(last)} />}
    </>
  );
};
