import { type MoreAction, MoreActionsSheet } from '@libs/ui/sheets/actionSheet/MoreActionsSheet';

import { reportIssueAction } from '@/community/shared/FeedItemMenu';

interface SheetProps {
  visible: boolean;
  onClose: () => void;
  /** Only for the comment's author. */
  onDelete?: () => void;
}

const withDelete = (report: MoreAction, onDelete?: () => void): MoreAction[] =>
  onDelete
    ? [
        report,
        {
          icon: 'trash-can',
          title: 'Delete Comment',
          subtitle: 'Remove your comment permanently',
          accessibilityLabel: 'Delete Comment',
          variant: 'danger',
          onPress: onDelete,
        },
      ]
    : [report];

/** In the lists of comments, where a report leads to the support chat. */
export const CommentMenu = ({ onDelete, ...sheet }: SheetProps) => (
  <MoreActionsSheet
    {...sheet}
    actions={withDelete({ ...reportIssueAction(), variant: 'danger' }, onDelete)}
  />
);

/** In the drawers, where a report has a form of its own. */
export const CommentActionSheet = ({
  onReport,
  onDelete,
  ...sheet
}: SheetProps & { onReport: () => void }) => {
  const report = {
    ...reportIssueAction(),
    title: 'Report Comment',
    accessibilityLabel: 'Report Comment',
    iconClassName: 'bg-background-utilities-orange-chip',
    onPress: onReport,
  };
  return <MoreActionsSheet {...sheet} actions={withDelete(report, onDelete)} />;
};
