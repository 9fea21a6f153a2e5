import { onLoss } from '@libs/data-access/client/losses';
import { ErrorToast, ToastContext, UNTIL_HIDDEN } from '@libs/ui/toasts';
import { useContext, useEffect } from 'react';

/** Tells the user that something they had saved is gone, wherever they are by then. */
export const useRefusalNotice = () => {
  const { showToast } = useContext(ToastContext);
  useEffect(() => onLoss((text) => showToast(<ErrorToast>{text}</ErrorToast>, UNTIL_HIDDEN)), [showToast]);
};
