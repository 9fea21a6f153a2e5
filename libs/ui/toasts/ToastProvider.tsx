import { type ReactNode, useMemo, useRef } from 'react';

import { ToastContext, type ToastHostHandle } from './ToastContext';
import { ToastHost } from './ToastHost';
import { useContainerStyles } from './useContainerStyles';

/** Mounted once, at the root: its toasts lie over everything inside it. */
export const ToastProvider = ({ children }: { children: ReactNode }) => {
  const toastRef = useRef<ToastHostHandle>(null);
  const containerStyle = useContainerStyles();
  const value = useMemo(
    () => ({
      showToast: (content: ReactNode, duration?: number) => toastRef.current?.show(content, duration),
      hideToast: () => toastRef.current?.hide(),
      showNotice: (text: string) => toastRef.current?.showNotice(text),
      toastRef,
    }),
    [],
  );
  return (
    <ToastContext value={value}>
      {children}
      <ToastHost ref={toastRef} style={containerStyle} />
    </ToastContext>
  );
};
