import { useStyledTheme } from '@libs/ui/theme/ThemeManager';

import { ActionModal } from './ActionModal';

interface Props {
  /** "route" */
  subject: string;
  headerText?: string;
  onClose: () => void;
  onDelete: () => void;
}

export const ConfirmDeletion = ({ subject, headerText = `Delete ${subject}?`, onClose, onDelete }: Props) => (
  <ActionModal
    headerText={headerText}
    subHeaderText={`This action is permanent. Are you sure you want to delete this ${subject}?`}
    closeText="Cancel"
    confirmText="Delete"
    confirmButtonColor={useStyledTheme().colors.error}
    handleClose={onClose}
    handleConfirm={() => {
      onClose();
      onDelete();
    }}
  />
);
