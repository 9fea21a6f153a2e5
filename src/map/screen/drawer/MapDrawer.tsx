import { DrawerOrchestrator } from '@/map/drawers';
import type { DrawerServices } from '@/map/state/drawerServices';
import { useMapContext } from '@/map/state/MapContext';

import { useDrawerOfScreen } from './useDrawerOfScreen';

/** The open drawer. It stands by itself, so that opening one doesn't draw the map again. */
export const MapDrawer = ({ services }: { services: DrawerServices }) => (
  <DrawerOrchestrator
    activeDrawer={useMapContext((map) => map.activeDrawer)}
    services={services}
    onClose={useDrawerOfScreen(services)}
  />
);
