import { createContext, useContext } from 'react';
import { useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';

import type { MapContextValue, MapStore } from './createMapStore';

/** Empty outside a `MapProvider`, for what also works without a map. */
export const MapContext = createContext<MapStore | null>(null);

/**
 * The store itself, for handlers: `getState()` tells what holds at the moment of a press, and using it redraws
 * nothing.
 */
export const useMapStore = (): MapStore => {
  const store = useContext(MapContext);
  if (!store) throw new Error('useMapContext must be used within a MapProvider');
  return store;
};

const everything = (map: MapContextValue) => map;

/**
 * What a component shows of the map-wide state. It is redrawn when the selected value changes, so select no more
 * than it needs, in an object for several: `useMapContext(({ measuring, routePoints }) => ({ measuring, routePoints }))`.
 */
export function useMapContext(): MapContextValue;
export function useMapContext<Selected>(selector: (map: MapContextValue) => Selected): Selected;
export function useMapContext<Selected>(
  selector: (map: MapContextValue) => Selected | MapContextValue = everything,
) {
  return useStore(useMapStore(), useShallow(selector));
}
