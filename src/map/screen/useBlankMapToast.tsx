import { isOnline } from '@libs/platform/network/connectivity';
import { DefaultToast, ErrorToast, ToastContext } from '@libs/ui/toasts';
import { useContext, useEffect, useRef, useState } from 'react';

/** Says once why the map is blank, as soon as the user sees it. Returns props for the map view. */
export const useBlankMapToast = (style: object, isInView: boolean) => {
  const { showToast } = useContext(ToastContext);
  const [isBlank, setBlank] = useState(false);
  const isTold = useRef(false);
  const loaded = useRef<object>(undefined);
  useEffect(() => {
    if (!isBlank) isTold.current = false;
    if (!isBlank || !isInView || isTold.current) return;
    isTold.current = true;
    showToast(
      isOnline() ? (
        <ErrorToast>The map couldn&apos;t be loaded. We&apos;ll keep trying.</ErrorToast>
      ) : (
        <DefaultToast>You&apos;re offline. The map will show once you&apos;re connected again.</DefaultToast>
      ),
      6000,
    );
  }, [isBlank, isInView, showToast]);
  return {
    // iOS also reports each tile that is missing, which is no news without a signal.
    onMapLoadingError: () => setBlank(loaded.current !== style),
    onDidFinishLoadingStyle: () => {
      loaded.current = style;
      setBlank(false);
    },
  };
};
