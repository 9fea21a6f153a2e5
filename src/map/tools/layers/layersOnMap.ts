import type { MapFeature } from '@/map/state/mapFeature';
import { openLayers } from '@/map/state/openLayers';

import { CicadaDayTool, CicadaLegendTool } from './cicada/cicadaTools';
import { DepthLoadingTool } from './depth/NavionicsLoadingIndicator';

export const layersOnMap: MapFeature = {
  tools: { top: [CicadaLegendTool], topRight: [DepthLoadingTool], bottom: [CicadaDayTool] },
  linkWords: {
    layersDrawer: ({ map, services }) => {
      openLayers(map, 'layers');
      map.getState().setSelectedLayersDrawer(true);
      services.snapToIndex(3);
    },
  },
};
