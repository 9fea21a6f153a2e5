import { useApolloClient } from '@apollo/client/react';
import { ToastContext } from '@libs/ui/toasts';
import { useContext } from 'react';

import { useExploreFilterStore } from './exploreFilters/useExploreFilters';
import { useMapStore } from './MapContext';
import type { MapRequest } from './mapFeature';
import { useMapLayersStore } from './MapLayersContext';
import { useMapScreen } from './MapScreenContext';

/** Lets a tool start what a link can start. */
export const useMapRequest = (): MapRequest => ({
  ...useMapScreen(),
  map: useMapStore(),
  layers: useMapLayersStore(),
  filters: useExploreFilterStore(),
  client: useApolloClient(),
  showToast: useContext(ToastContext).showToast,
  params: {},
});
