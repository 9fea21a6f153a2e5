import type { MapLayersContextValue } from './createMapLayersStore';
import { storeContext } from './storeContext';

const context = storeContext<MapLayersContextValue>(
  'useMapLayersContext must be used within a MapLayersProvider',
);

/** Empty outside a `MapLayersProvider`. */
export const MapLayersContext = context.Context;
/** Which layers the map draws, and over which base map. Select no more than a component needs, as with the map. */
export const useMapLayersContext = context.useSelected;
export const useMapLayersStore = context.useStoreApi;
