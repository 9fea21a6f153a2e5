import type { DrawerTable } from '@/map/state/drawerTable';

import { LayersDrawerV2 } from './drawer/LayersDrawerV2';

export const layersDrawers = { layers: { Content: LayersDrawerV2 } } satisfies DrawerTable;
