import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { memo, useCallback } from 'react';

import { DRAWER_CONFIGS } from '@/map/state/drawerConfig';
import type { DrawerServices } from '@/map/state/drawerServices';
import { useMapContext, useMapStore } from '@/map/state/MapContext';

import { drawerTable } from './drawerTable';
import { MapSheet } from './MapSheet';

/**
 * The one place that says whether the map has a sheet: exactly while a drawer is active and this map is in view.
 * Nobody opens or closes it in another way, and a sheet that has begun to leave is never called back: the next
 * drawer gets a new one. The kind "tracking" has none: a recording draws its own bar.
 */
export const DrawerOrchestrator = memo(({ services }: { services: DrawerServices }) => {
  const map = useMapStore();
  const { drawer, sheetsClosed } = useMapContext((state) => ({
    drawer: state.activeDrawer,
    sheetsClosed: state.sheetsClosed,
  }));
  const isFocused = useIsFocused();

  useFocusEffect(
    useCallback(
      () => () => {
        const { suppressDrawerReopenRef: suppressed, closeDrawer, setDrawerSnap } = map.getState();
        if (suppressed.current) closeDrawer();
        // On the way back it opens as high as its kind always does.
        else setDrawerSnap(null);
        suppressed.current = false;
      },
      [map],
    ),
  );

  if (!drawer || !isFocused || !drawerTable[drawer.type]) return null;
  // A sheet keeps its snap index from one kind to the next, which only makes sense if both have as many.
  const key = `${sheetsClosed} ${DRAWER_CONFIGS[drawer.type].snapPoints.length}`;
  return <MapSheet key={key} drawer={drawer} services={services} />;
});
