import type { MapContextValue } from './createMapStore';
import { storeContext } from './storeContext';

const context = storeContext<MapContextValue>('useMapContext must be used within a MapProvider');

/** Empty outside a `MapProvider`, for what also works without a map. */
export const MapContext = context.Context;

/**
 * What a component shows of the map-wide state. It is redrawn when the selected value changes, so select no more
 * than it needs, in an object for several: `useMapContext(({ measuring, routePoints }) => ({ measuring, routePoints }))`.
 */
export const useMapContext = context.useSelected;

/**
 * The store itself, for handlers: `getState()` tells what holds at the moment of a press, and using it redraws
 * nothing.
 */
export const useMapStore = context.useStoreApi;
