import { useExploreFilters } from '@/map/state/exploreFilters/useExploreFilters';

import type { WaterFilters } from './waterFilters';

/** The filters that mean something to the map. A layer that is named tells of those that don't. */
export const useWaterFilters = (layer?: string): WaterFilters => {
  const { attributes, species } = useExploreFilters((filters) => ({
    attributes: filters.attributes,
    species: filters.species,
  }));
  const known = attributes.filter(Boolean);
  if (layer && known.length < attributes.length)
    console.error(`[${layer}] Unmapped attribute detected in explore filters:`, attributes);
  return { attributes: known, species };
};
