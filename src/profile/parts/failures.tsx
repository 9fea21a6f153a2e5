import { ErrorToast, ToastContext } from '@libs/ui/toasts';
import { useContext } from 'react';

export const TRY_AGAIN = 'Something went wrong. Please try again.';

export const useFailureToast = () => {
  const { showToast } = useContext(ToastContext);
  return (text = TRY_AGAIN) => showToast(<ErrorToast>{text}</ErrorToast>, 2000);
};
