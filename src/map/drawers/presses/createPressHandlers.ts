import { ampli } from '@libs/data-access/ampli';
import { hapticImpact } from '@libs/platform/device/haptics';

import type { MapPresses } from '@/map/state/mapPresses';
import { openLayers } from '@/map/state/openLayers';
import { createPressSteps } from '@/map/state/pressSteps';

import { createLinePresses } from './linePresses';
import { createLongPresses } from './longPresses';
import { createMapPresses } from './mapPresses';
import { createOverlayPresses } from './overlayPresses';
import { createPaddleTrailPresses } from './paddleTrailPresses';
import { createPartnerPresses } from './partnerPresses';
import { createPointPresses } from './pointPresses';
import type { PressHost } from './PressHost';
import { createWaterPresses } from './waterPresses';

/** What a tap does, for everything that the map shows. */
export const createPressHandlers = (host: PressHost): MapPresses => {
  const steps = createPressSteps(host.map, host.options().services);
  const waters = createWaterPresses(host, steps);
  const lines = createLinePresses(host, steps);
  const openFromTool = (type: 'layers' | 'species-layers') => {
    if (host.map.getState().activeDrawer?.type !== type) hapticImpact();
    openLayers(host.map, type);
  };

  return {
    ...createPointPresses(host, steps),
    ...waters,
    ...lines,
    ...createMapPresses(host, steps, { ...waters, ...lines }),
    ...createLongPresses(host, steps),
    ...createOverlayPresses(host, steps),
    ...createPaddleTrailPresses(host, steps),
    ...createPartnerPresses(host, steps),

    /** The tool that opens the map's layers. */
    onLayerIconPress: () => {
      openFromTool('layers');
      ampli.mapLayersViewed();
    },
    onSpeciesLayerIconPress: () => openFromTool('species-layers'),
  };
};
