import { cutMiddle } from '@libs/common/format/texts';

import { GenericToast, type ToastProps } from './GenericToast';

export { ToastContext, UNTIL_HIDDEN, useHideToastOnBlur } from './ToastContext';
export { ToastProvider } from './ToastProvider';
export { useContainerStyles } from './useContainerStyles';

/** In letters: four lines on a small phone. */
const LONGEST_SUCCESS = 120;

/** It names what was saved, and a name may be of any length. */
export const SuccessToast = ({ children, ...props }: ToastProps) => (
  <GenericToast {...props} variant="success">
    {typeof children === 'string' ? cutMiddle(children, LONGEST_SUCCESS) : children}
  </GenericToast>
);
export const ErrorToast = (props: ToastProps) => <GenericToast {...props} variant="error" />;
export const DefaultToast = (props: ToastProps & { dismissible?: boolean }) => (
  <GenericToast {...props} variant="default" />
);
