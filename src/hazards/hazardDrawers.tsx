import type { DrawerContentProps, DrawerTable } from '@/map/state/drawerTable';

import { HazardDrawer } from './drawer/HazardDrawer';
import { HazardReportSheet } from './report/HazardReportSheet';

const Hazard = ({ drawer, onClose }: DrawerContentProps<'hazard'>) => (
  <HazardDrawer hazard={drawer.hazard} onClose={onClose} />
);

const Report = ({ drawer, services, onClose }: DrawerContentProps<'hazard-report'>) => (
  <HazardReportSheet
    coordinates={drawer.coordinates}
    onClose={onClose}
    onWrite={() => services.snapToIndex(3)}
  />
);

export const hazardDrawers = {
  hazard: { Content: Hazard },
  'hazard-report': { Content: Report },
} satisfies DrawerTable;
