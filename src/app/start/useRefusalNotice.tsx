import { onLoss } from '@libs/data-access/client/losses';
import { onSignedInUserChange } from '@libs/data-access/client/session';
import { endedDelays } from '@libs/data-access/client/tellOfDelay';
import { ToastContext } from '@libs/ui/toasts';
import { useContext, useEffect } from 'react';

/** Tells the user that something they had saved is gone, wherever they are by then. */
export const useRefusalNotice = () => {
  const { showNotice, toastRef } = useContext(ToastContext);
  useEffect(() => onLoss(showNotice), [showNotice]);
  useEffect(() => endedDelays.listen((text) => toastRef.current?.clearNotices(text)), [toastRef]);
  useEffect(() => onSignedInUserChange((user) => !user && toastRef.current?.clearNotices()), [toastRef]);
};
