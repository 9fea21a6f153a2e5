import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import type { DrawerServices } from '@/map/state/drawerServices';
import { useMapStore } from '@/map/state/MapContext';

/**
 * The sheet lies over all screens, so it closes when the user leaves the map, and opens again as it was when they
 * come back. Returns what to do when the sheet has closed.
 */
export const useDrawerOfScreen = ({ snapToIndex }: Pick<DrawerServices, 'snapToIndex'>) => {
  const map = useMapStore();
  useFocusEffect(
    useCallback(() => {
      const { reopenDrawerOnFocusRef: reopen, suppressDrawerReopenRef: suppressed } = map.getState();
      if (reopen.current) {
        reopen.current = false;
        snapToIndex(2);
      }
      return () => {
        const { activeDrawer, drawerRef } = map.getState();
        reopen.current = !!activeDrawer && !suppressed.current;
        suppressed.current = false;
        drawerRef.current?.close();
      };
    }, [map, snapToIndex]),
  );

  return useCallback(() => {
    const { reopenDrawerOnFocusRef, loading, mapTargetPending, resetDrawers } = map.getState();
    if (!reopenDrawerOnFocusRef.current && !loading && !mapTargetPending) resetDrawers();
  }, [map]);
};
