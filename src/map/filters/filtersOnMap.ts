import { qmAmpli } from '@libs/data-access/ampli';

import { FilterDrawerType } from '@/map/state/exploreFilters/useExploreFilters';
import type { MapFeature } from '@/map/state/mapFeature';
import { closeUnlessWorking } from '@/map/state/work';

import { MapFilterBar } from './MapFilterBar';
import { MapFilterDrawers } from './MapFilterDrawers';
import { SpeciesPresenceLegend } from './species/SpeciesPresenceLegend';
import { cameraForAnalytics } from './useFilterAnalytics';

export const filtersOnMap: MapFeature = {
  tools: { top: [SpeciesPresenceLegend, MapFilterBar, MapFilterDrawers] },
  linkWords: {
    speciesLayerDrawer: ({ map, filters }) => {
      closeUnlessWorking(map);
      filters.getState().setActiveDrawer(FilterDrawerType.SPECIES);
      qmAmpli.mapFiltersViewed({ filter_category: 'Species', ...cameraForAnalytics(map) });
    },
  },
};
