import { refusedWrites } from '@libs/data-access/client/refusedWrites';
import { ErrorToast, ToastContext, UNTIL_HIDDEN } from '@libs/ui/toasts';
import { useContext, useEffect } from 'react';

/** Tells the user that something they had saved is gone, wherever they are by then. */
export const useRefusalNotice = () => {
  const { showToast } = useContext(ToastContext);
  useEffect(
    () =>
      refusedWrites.listen(({ text }) =>
        showToast(
          <ErrorToast>
            {text ?? "The server didn't accept one of your changes. Please make it again."}
          </ErrorToast>,
          UNTIL_HIDDEN,
        ),
      ),
    [showToast],
  );
};
