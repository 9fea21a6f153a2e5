import type { DrawerTable } from '@/map/state/drawerTable';

import { FlowSiteDrawer } from './gauge/FlowSiteDrawer';
import { FlowSiteDrawerFooter } from './gauge/FlowSiteDrawerFooter';
import { POIDrawer } from './place/POIDrawer';
import { POIDrawerFooter } from './place/POIDrawerFooter';
import { WaterbodyDrawer } from './waterbody/WaterbodyDrawer';
import { WaterbodyFooter } from './waterbody/WaterbodyFooter';

/** The drawers of waters, and of the places and gauges along them. */
export const waterDrawers = {
  'flow-site': { Content: FlowSiteDrawer, Footer: FlowSiteDrawerFooter },
  'poi-v2': { Content: POIDrawer, Footer: POIDrawerFooter },
  'waterbody-v2': { Content: WaterbodyDrawer, Footer: WaterbodyFooter },
} satisfies DrawerTable;
