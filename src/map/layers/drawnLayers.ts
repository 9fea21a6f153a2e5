import { PROPERTY_LAYER_KEYS } from '@/map/state/catalogues/overlayVisibilities';
import {
  HazardVisibilityId,
  RouteVisibilityId,
  WaypointVisibilityId,
} from '@/map/state/catalogues/userContentVisibilities';

/**
 * The switches that have a layer on the map, by the set that holds them. The layers' drawer and its pages offer no
 * others: whoever adds a layer adds its switch here, and its rows appear.
 */
export const drawnLayers = {
  visibilities: [
    'hydrologyRivers',
    'hydrologyLakes',
    'richContent',
    'bathymetry',
    'whitewaterRoutes',
    'riverRoutes',
    'lakeRoutes',
    'oceanRoutes',
    'boundaryRoutes',
    ...PROPERTY_LAYER_KEYS,
  ],
  poiVisibilities: [1, 2, 3, 4, 5, 6, 7, 8, 9, 11, 12, 13, 14, 15, 16, 17, 23, 26],
  ugcVisibilities: [WaypointVisibilityId, RouteVisibilityId, HazardVisibilityId],
} satisfies Record<string, (string | number)[]>;
