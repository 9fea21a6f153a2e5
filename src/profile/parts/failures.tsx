import { isOnline } from '@libs/platform/network/connectivity';
import { ErrorToast, ToastContext } from '@libs/ui/toasts';
import { useContext } from 'react';

export const TRY_AGAIN = 'Something went wrong. Please try again.';

/** Without a signal a request would wait for one, and the user with it, or believe it done. */
export const failIfOffline = () => {
  if (!isOnline()) throw new Error("You're offline. Try again when you have a connection.");
};

export const useFailureToast = () => {
  const { showToast } = useContext(ToastContext);
  return (text = TRY_AGAIN) => showToast(<ErrorToast>{text}</ErrorToast>, 2000);
};
