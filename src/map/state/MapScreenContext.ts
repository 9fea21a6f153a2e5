import { createContext, useContext } from 'react';

import type { DrawerServices } from './drawerServices';
import type { MapPresses } from './mapPresses';
import type { PressSteps } from './pressSteps';

/** It stays the same for the screen's life, so nothing is redrawn because of it. */
export interface MapScreen {
  presses: MapPresses;
  steps: PressSteps;
  services: DrawerServices;
}

export const MapScreenContext = createContext<MapScreen | null>(null);

/** For the layers, overlays and tools of a map. Drawers are drawn elsewhere, and get `services` as a prop. */
export const useMapScreen = () => {
  const screen = useContext(MapScreenContext);
  if (!screen) throw new Error('useMapScreen must be used within a Map');
  return screen;
};
