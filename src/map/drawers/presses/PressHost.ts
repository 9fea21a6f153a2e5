import type { MapLayersStore } from '@/map/state/createMapLayersStore';
import type { MapStore } from '@/map/state/createMapStore';
import type { DrawerServices } from '@/map/state/drawerServices';

/** What the map's screen tells the handlers of taps. */
export interface PressOptions {
  services: DrawerServices;
  hideToast: () => void;
  /** "TAP_POI" and "TAP_RIVER" wait for such a tap. */
  currentTutorialStep?: string | null;
  nextStep?: () => void;
}

/** What handlers work on: the stores, and the screen's options as they are at the moment of the tap. */
export interface PressHost {
  map: MapStore;
  layers: MapLayersStore;
  options: () => PressOptions;
}
