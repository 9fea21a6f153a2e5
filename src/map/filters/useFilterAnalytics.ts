import { ampli } from '@libs/data-access/ampli';

import type { MapStore } from '@/map/state/createMapStore';
import { useMapStore } from '@/map/state/MapContext';
import { useMapLayersStore } from '@/map/state/MapLayersContext';

import { formatFiltersArray, type Labels } from './filterRules';

export const cameraForAnalytics = (map: MapStore) => {
  const { poseRef, zoomLevel } = map.getState();
  return { map_is_3d: (poseRef.current.pitch ?? 0) > 0, map_zoom_level: Math.round(zoomLevel || 10) };
};

export const useFilterAnalytics = () => {
  const map = useMapStore();
  const layers = useMapLayersStore();
  return {
    logViewed: (category: 'All' | 'Access' | 'Rapids' | 'Amenities') =>
      ampli.mapFiltersViewed({ filter_category: category, ...cameraForAnalytics(map) }),
    logDefined: (species: Labels, labels: Labels) =>
      ampli.mapFiltersDefined({
        filters: formatFiltersArray(species, labels),
        map_style: layers.getState().selectedMapStyle?.toLowerCase() ?? 'satellite',
        ...cameraForAnalytics(map),
      }),
  };
};
