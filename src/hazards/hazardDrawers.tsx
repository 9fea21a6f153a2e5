import type { DrawerContentProps, DrawerTable } from '@/map/state/drawerTable';
import { useMapStore } from '@/map/state/MapContext';

import { HazardDrawer } from './drawer/HazardDrawer';
import { HazardReportSheet } from './report/HazardReportSheet';

const Hazard = ({ drawer, onClose }: DrawerContentProps<'hazard'>) => (
  <HazardDrawer hazard={drawer.hazard} onClose={onClose} />
);

const Report = ({ drawer, services, onClose }: DrawerContentProps<'hazard-report'>) => {
  const map = useMapStore();
  return (
    <HazardReportSheet
      coordinates={drawer.coordinates}
      opening={drawer.opening}
      onClose={onClose}
      onSent={() => map.getState().endWork(drawer.opening)}
      onWrite={() => services.snapToIndex(3)}
    />
  );
};

export const hazardDrawers = {
  hazard: { Content: Hazard },
  'hazard-report': { Content: Report },
} satisfies DrawerTable;
