import { errorText } from '@libs/data-access/client/errorText';
import { ErrorToast, SuccessToast, ToastContext } from '@libs/ui/toasts';
import { useContext } from 'react';

/** The toasts of the shop's screens. */
export const useTell = () => {
  const { showToast } = useContext(ToastContext);
  const problem = (text: string, duration = 2500) => showToast(<ErrorToast>{text}</ErrorToast>, duration);
  return {
    success: (text: string) => showToast(<SuccessToast>{text}</SuccessToast>, 1500),
    problem,
    /** For a `catch`: the error's own words, or else these. */
    failure: (fallback: string, duration?: number) => (error: unknown) =>
      problem(errorText(error, fallback), duration),
  };
};
