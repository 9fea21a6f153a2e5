import type { MapLayersStore } from '@/map/state/createMapLayersStore';
import type { MapStore } from '@/map/state/createMapStore';
import type { DrawerType } from '@/map/state/drawerConfig';
import type { DrawerServices } from '@/map/state/drawerServices';

/** What the map's screen tells the handlers of taps. */
export interface PressOptions {
  services: DrawerServices;
  hideToast: () => void;
  /** The map only serves as a background, so taps do nothing. */
  disableTapActions?: boolean;
  /** Off while the user picks a gauge: the toast that says so stays. */
  isZoomFilteringOn?: boolean;
  /** "TAP_POI" and "TAP_RIVER" wait for such a tap. */
  currentTutorialStep?: string | null;
  nextStep?: () => void;
}

/** What handlers work on: the stores, and the screen's options as they are at the moment of the tap. */
export interface PressHost {
  map: MapStore;
  layers: MapLayersStore;
  options: () => PressOptions;
  canOpen: (kind: DrawerType) => boolean;
}
