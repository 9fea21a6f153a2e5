import { DefaultToast, ToastContext } from '@libs/ui/toasts';
import { useContext, useEffect } from 'react';
import { useStore } from 'zustand';

import type { MapStore } from './createMapStore';

/** A toast that says what to tap for a route. It goes once nothing is measured, as the map's buttons hide beneath it. */
export const MeasuringHint = ({ map, children }: { map: MapStore; children: string }) => {
  const { hideToast } = useContext(ToastContext);
  const isMeasuring = useStore(map, ({ measuring }) => measuring);
  useEffect(() => {
    if (!isMeasuring) hideToast();
  }, [isMeasuring, hideToast]);
  return <DefaultToast>{children}</DefaultToast>;
};
