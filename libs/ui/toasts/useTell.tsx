import { errorText } from '@libs/data-access/client/errorText';
import { useContext } from 'react';

import { ErrorToast, SuccessToast, ToastContext } from '.';

/** Says how something went, in a toast that goes by itself: that of a problem after `problemDuration`. */
export const useTell = (problemDuration = 4000) => {
  const { showToast } = useContext(ToastContext);
  const problem = (text: string, duration = problemDuration) =>
    showToast(<ErrorToast>{text}</ErrorToast>, duration);
  return {
    success: (text: string, duration = 1500) => showToast(<SuccessToast>{text}</SuccessToast>, duration),
    problem,
    /** For a `catch`: the error's own words, or else these. */
    failure: (fallback: string, duration?: number) => (error: unknown) =>
      problem(errorText(error, fallback), duration),
  };
};
