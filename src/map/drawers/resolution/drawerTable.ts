import type { DrawerType } from '@/map/state/drawerConfig';
import type { DrawerTable } from '@/map/state/drawerTable';

import { locationDrawers } from '../location/locationDrawers';
import { RiverDrawer } from '../RiverDrawer';

/** Every drawer of this build, by kind. A feature adds its own here. */
export const drawerTable: DrawerTable = {
  ...locationDrawers,
  'waterbody-v2': { Content: RiverDrawer },
};

export const canOpen = (kind: DrawerType) => kind in drawerTable;
