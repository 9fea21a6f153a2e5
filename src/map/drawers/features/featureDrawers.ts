import { CicadaDrawer } from '@/map/drawers/cicada/CicadaDrawer';
import { CalTroutDrawer, CalTroutDrawerFooter } from '@/map/drawers/partners/CalTroutDrawer';
import { CarpSlamBeatDrawer, CarpSlamPoiDrawer } from '@/map/drawers/partners/carpSlamDrawers';
import { ConservationEasementDrawer } from '@/map/drawers/partners/easement/ConservationEasementDrawer';
import { LandTrustDrawer, LandTrustDrawerFooter } from '@/map/drawers/partners/LandTrustDrawer';
import { TUCostaFooter, TUDrawer } from '@/map/drawers/partners/tu/TUDrawer';
import { WildfireDrawer } from '@/map/drawers/wildfire/WildfireDrawer';
import type { DrawerTable } from '@/map/state/drawerTable';

import { FlatwaterCentroidDrawer } from './FlatwaterCentroidDrawer';

/** Drawers that show what a feature of the tiles says about itself. */
export const featureDrawers = {
  wildfire: { Content: WildfireDrawer },
  cicada: { Content: CicadaDrawer },
  'flatwater-centroid': { Content: FlatwaterCentroidDrawer },
  'conservation-easement': { Content: ConservationEasementDrawer },
  'carp-slam-beat': { Content: CarpSlamBeatDrawer },
  'carp-slam-poi': { Content: CarpSlamPoiDrawer },
  'tu-event': { Content: TUDrawer },
  'tu-chapter': { Content: TUDrawer },
  'tu-priority-water': { Content: TUDrawer },
  'tu-costa': { Content: TUDrawer, Footer: TUCostaFooter },
  caltrout: { Content: CalTroutDrawer, Footer: CalTroutDrawerFooter },
  'land-trust': { Content: LandTrustDrawer, Footer: LandTrustDrawerFooter },
} satisfies DrawerTable;
