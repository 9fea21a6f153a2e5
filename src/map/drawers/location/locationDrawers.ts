import type { DrawerTable } from '@/map/state/drawerTable';

import { LocationDrawer } from './LocationDrawer';
import { LocationDrawerFooter } from './LocationDrawerFooter';

export const locationDrawers = {
  location: { Content: LocationDrawer, Footer: LocationDrawerFooter },
} satisfies DrawerTable;
