import { useStyledTheme } from '@libs/ui/theme/ThemeManager';

import { ActionModal } from './ActionModal';

/** Asks before a route or waypoint goes to the public review. */
export const ConfirmSubmission = ({ onClose, onSubmit }: { onClose: () => void; onSubmit: () => void }) => (
  <ActionModal
    headerText="Confirm Submission"
    subHeaderText={
      "Once you submit, you won't be able to edit this content until it's reviewed.\nReady to proceed?"
    }
    closeText="No, go back"
    confirmText="Yes, submit"
    confirmButtonColor={useStyledTheme().colors.cobalt}
    handleClose={onClose}
    handleConfirm={() => {
      onClose();
      onSubmit();
    }}
  />
);
