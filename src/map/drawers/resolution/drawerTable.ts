import { eventDrawers } from '@/community';
import { featureDrawers } from '@/map/drawers/features/featureDrawers';
import { locationDrawers } from '@/map/drawers/location/locationDrawers';
import type { DrawerType } from '@/map/state/drawerConfig';
import type { DrawerTable } from '@/map/state/drawerTable';
import { layersDrawers } from '@/map/tools/layers/layersDrawers';
import { routeDrawers } from '@/routes';
import { waterDrawers } from '@/waters';

/** Every drawer of this build, by kind. A feature adds its own here. */
export const drawerTable: DrawerTable = {
  ...locationDrawers,
  ...waterDrawers,
  ...layersDrawers,
  ...featureDrawers,
  ...eventDrawers,
  ...routeDrawers,
};

export const canOpen = (kind: DrawerType) => kind in drawerTable;
