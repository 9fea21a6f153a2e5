import { eventDrawers } from '@/community';
import { hazardDrawers } from '@/hazards';
import { catchDrawers } from '@/journal';
import { featureDrawers } from '@/map/drawers/features/featureDrawers';
import { locationDrawers } from '@/map/drawers/location/locationDrawers';
import { offlineDrawers } from '@/map/offline/offlineDrawers';
import type { DrawerTable } from '@/map/state/drawerTable';
import { layersDrawers } from '@/map/tools/layers/layersDrawers';
import { routeDrawers } from '@/routes';
import { tideDrawers } from '@/tides';
import { waterDrawers } from '@/waters';
import { waypointDrawers } from '@/waypoints';

/** Every drawer, by kind. */
export const drawerTable: DrawerTable = {
  ...locationDrawers,
  ...waterDrawers,
  ...tideDrawers,
  ...layersDrawers,
  ...offlineDrawers,
  ...featureDrawers,
  ...eventDrawers,
  ...routeDrawers,
  ...waypointDrawers,
  ...hazardDrawers,
  ...catchDrawers,
};
