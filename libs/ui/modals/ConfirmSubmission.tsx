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
    handleClose={onClose}
    handleConfirm={() => {
      onClose();
      onSubmit();
    }}
  />
);
