import { ErrorToast, ToastContext } from '@libs/ui/toasts';
import { useContext } from 'react';

export const useErrorToast = () => {
  const { showToast } = useContext(ToastContext);
  return (text: string) => showToast(<ErrorToast>{text}</ErrorToast>, 4000);
};
