import { ToastContext } from '@libs/ui/toasts';
import { useContext, useState } from 'react';

import type { DrawerServices } from '@/map/state/drawerServices';
import { useMapStore } from '@/map/state/MapContext';

import { createDirections } from './directions/createDirections';
import { createStreetPictures } from './directions/createStreetPictures';
import { createMeasuring } from './measuring/createMeasuring';

/** What drawers and taps may ask of this screen. Built once: everything in it reads the state when it is called. */
export const useDrawerServices = (): DrawerServices => {
  const map = useMapStore();
  const { showToast } = useContext(ToastContext);
  const [services] = useState(() => {
    const { snapToIndex } = map.getState();
    return {
      snapToIndex,
      fitCameraToBox: map.getState().fitCameraToBox,
      ...createDirections({ map, showToast, snapToIndex }),
      ...createStreetPictures(map),
      ...createMeasuring({ map, showToast, snapToIndex }),
    };
  });
  return services;
};
