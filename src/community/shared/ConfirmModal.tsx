import { ActionModal } from '@libs/ui/modals/ActionModal';
import { useThemeColors } from '@libs/ui/theme/useTheme';

interface Props {
  title: string;
  text: string;
  verb: string;
  /** For either button. */
  onClose: () => void;
  onConfirm: () => void;
}

/** Asks before something is left or deleted. */
export const ConfirmModal = ({ title, text, verb, onClose, onConfirm }: Props) => (
  <ActionModal
    headerText={title}
    subHeaderText={text}
    closeText="Cancel"
    confirmText={verb}
    confirmButtonColor={useThemeColors()['text-danger-01']}
    handleClose={onClose}
    handleConfirm={() => {
      onClose();
      onConfirm();
    }}
  />
);
