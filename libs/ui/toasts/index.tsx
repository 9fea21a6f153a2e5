import { GenericToast, type ToastProps } from './GenericToast';

export { ToastContext, UNTIL_HIDDEN, useHideToastOnBlur } from './ToastContext';
export { ToastProvider } from './ToastProvider';
export { useContainerStyles } from './useContainerStyles';

export const SuccessToast = (props: ToastProps) => <GenericToast {...props} variant="success" />;
export const ErrorToast = (props: ToastProps) => <GenericToast {...props} variant="error" />;
export const DefaultToast = (props: ToastProps & { dismissible?: boolean }) => (
  <GenericToast {...props} variant="default" />
);
