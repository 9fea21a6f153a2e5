import type { MapStore } from '@/map/state/createMapStore';
import { getSafeSnapIndex } from '@/map/state/drawerConfig';
import type { DrawerServices } from '@/map/state/drawerServices';

/** A sheet that opens needs so long before it listens. */
const UNTIL_MOUNTED_MS = 100;

export const createSheetMoves = (map: MapStore) => {
  const snapToIndex: DrawerServices['snapToIndex'] = (index) => {
    const snap = () => {
      const { activeDrawer, drawerRef } = map.getState();
      if (activeDrawer) drawerRef.current?.snapToIndex(getSafeSnapIndex(activeDrawer.type, index));
    };
    if (map.getState().drawerRef.current) snap();
    else setTimeout(snap, UNTIL_MOUNTED_MS);
  };
  return { snapToIndex };
};
