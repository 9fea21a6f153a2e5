import type { Nested } from '@libs/ui/navigation/routes';

import type { MapRouteParams } from './mapRouteParams';

/** Pages that explain one layer, which they are told by its name. */
export type DetailsPage = 'CellCoverageDetails' | 'HatchDetails' | 'QMBathymetry' | 'WeatherDetails';

/** Pages with the switches of a family of layers. */
export type LayersPage =
  | 'CarpSlam'
  | 'CellCoverage'
  | 'Conservation'
  | 'Hatches'
  | 'LakeDepth'
  | 'Land'
  | 'MyContent'
  | 'POI'
  | 'Species'
  | 'TDRoutes'
  | 'WaterBodies'
  | 'Weather';

export type LayersRoutes = Record<LayersPage, undefined> & Record<DetailsPage, { visibilityKey: string }>;

declare global {
  interface AppRoutes extends LayersRoutes {
    Map: MapRouteParams | undefined;
    SavedMap: (MapRouteParams & { defaultStyleName?: string }) | undefined;
    OfflineMapsList: undefined;
    Filters: undefined;
    LayersStack: Nested<LayersRoutes>;
    WildfireGeneralInfo: undefined;
  }
}
