import type { DrawerTable } from '@/map/state/drawerTable';

import { POIDrawer } from './place/POIDrawer';
import { POIDrawerFooter } from './place/POIDrawerFooter';
import { WaterbodyDrawer } from './waterbody/WaterbodyDrawer';

/** The drawers of waters and of the places along them. */
export const waterDrawers = {
  'poi-v2': { Content: POIDrawer, Footer: POIDrawerFooter },
  'waterbody-v2': { Content: WaterbodyDrawer },
} satisfies DrawerTable;
