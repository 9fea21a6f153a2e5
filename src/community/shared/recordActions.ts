import type { MoreAction } from '@libs/ui/sheets/actionSheet/MoreActionsSheet';

export const editAction = (kind: string, onPress: () => void): MoreAction => ({
  icon: 'pencil',
  title: 'Edit',
  subtitle: `Modify ${kind} details`,
  accessibilityLabel: `Edit this ${kind}`,
  onPress,
});

export const deleteAction = (kind: string, onPress: () => void): MoreAction => ({
  icon: 'trash',
  title: 'Delete',
  subtitle: `Permanently remove this ${kind}`,
  accessibilityLabel: `Delete this ${kind}`,
  variant: 'danger',
  onPress,
});
