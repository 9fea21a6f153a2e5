import type { MapFeature } from '@/map/state/mapFeature';

import { applyGreenRaceStyle } from './applyGreenRaceStyle';
import { CicadaDayTool, CicadaLegendTool } from './cicada/cicadaTools';
import { DepthLoadingTool } from './depth/NavionicsLoadingIndicator';

/** By then the map has come to rest where it starts. */
const RACE_VIEW_DELAY_MS = 1000;

export const layersOnMap: MapFeature = {
  tools: { top: [CicadaLegendTool], topRight: [DepthLoadingTool], bottom: [CicadaDayTool] },
  params: {
    layer: (layer, request) => {
      if (layer !== 'green') return;
      setTimeout(() => {
        // The state holds the handlers of a map only while that map is in view.
        if (request.map.getState().onPointPress === request.presses.onPointPress)
          applyGreenRaceStyle(request);
      }, RACE_VIEW_DELAY_MS);
    },
  },
  linkWords: {
    green: applyGreenRaceStyle,
    layersDrawer: ({ map, services }) => {
      const { resetDrawers, setSelectedLayersDrawer, setActiveDrawer } = map.getState();
      resetDrawers(false);
      setSelectedLayersDrawer(true);
      setActiveDrawer({ type: 'layers' });
      services.snapToIndex(3);
    },
  },
};
