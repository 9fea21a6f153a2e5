import type { MapFeature } from '@/map/state/mapFeature';

import { CicadaDayTool, CicadaLegendTool } from './cicada/cicadaTools';
import { DepthLoadingTool } from './depth/NavionicsLoadingIndicator';

export const layersOnMap: MapFeature = {
  tools: { top: [CicadaLegendTool], topRight: [DepthLoadingTool], bottom: [CicadaDayTool] },
  linkWords: {
    layersDrawer: ({ map, services }) => {
      const { resetDrawers, setSelectedLayersDrawer, setActiveDrawer } = map.getState();
      resetDrawers(false);
      setSelectedLayersDrawer(true);
      setActiveDrawer({ type: 'layers' });
      services.snapToIndex(3);
    },
  },
};
