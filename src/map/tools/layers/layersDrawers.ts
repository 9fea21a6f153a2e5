import type { DrawerTable } from '@/map/state/drawerTable';

import { LayersDrawerV2 } from './drawer/LayersDrawerV2';
import { SpeciesLayersDrawer } from './species/SpeciesLayersDrawer';

export const layersDrawers = {
  layers: { Content: LayersDrawerV2 },
  'species-layers': { Content: SpeciesLayersDrawer },
} satisfies DrawerTable;
