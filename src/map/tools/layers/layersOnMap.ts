import type { MapFeature } from '@/map/state/mapFeature';

export const layersOnMap: MapFeature = {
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
