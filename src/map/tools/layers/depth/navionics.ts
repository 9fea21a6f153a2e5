import type { MapLayersContextValue } from '@/map/state/createMapLayersStore';
import { readStoredVisibilities } from '@/map/state/storedVisibilities';

/**
 * Of the three depth maps only the outside maker's plain one is on afterwards. No screen calls these two:
 * `layerToggles` switches the depth maps.
 */
export const applyNavionicsBathymetry = (
  setOverlayVisibilities: MapLayersContextValue['setOverlayVisibilities'],
) =>
  setOverlayVisibilities((overlays) => ({
    ...overlays,
    navionicsBathymetry: true,
    bathymetry: false,
    navionicsBathymetryShaded: false,
  }));

/** Whether the user has ever switched those charts, on or off. */
export const hasPersistedNavionicsPreference = () =>
  'navionicsBathymetry' in (readStoredVisibilities('OVERLAY_VISIBILITIES') ?? {});
