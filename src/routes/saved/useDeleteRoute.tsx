import { useTrackedWrite } from '@libs/data-access/client/trackedWrite';
import { DELETE_ROUTE } from '@libs/data-access/operations/routes';
import { ActionModal } from '@libs/ui/modals/ActionModal';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { ErrorToast, SuccessToast, ToastContext } from '@libs/ui/toasts';
import { useContext } from 'react';

/** Returns whether it is gone from the phone. The server follows when it can; if it refuses, the route is back. */
export const useDeleteRoute = () => {
  const send = useTrackedWrite(DELETE_ROUTE);
  const { showToast } = useContext(ToastContext);
  return ({ uuid, title }: { uuid?: string; title?: string | null }, refusedText: string) => {
    if (!uuid) return false;
    try {
      send({ uuid }, { refusedText });
    } catch (error) {
      console.error('A route was not deleted:', error);
      showToast(<ErrorToast>{refusedText}</ErrorToast>, 3000);
      return false;
    }
    showToast(<SuccessToast>{`${title ?? 'Route'} has been deleted.`}</SuccessToast>, 3000);
    return true;
  };
};

export const ConfirmRouteDeletion = ({
  onClose,
  onDelete,
}: {
  onClose: () => void;
  onDelete: () => void;
}) => (
  <ActionModal
    headerText="Delete route?"
    subHeaderText="This action is permanent. Are you sure you want to delete this route?"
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
