import { type ComponentType, createContext } from 'react';

/** The routes of the tab "You" whose screens belong to other features. */
export type FeatureRoute =
  | 'WaypointsList'
  | 'RoutesList'
  | 'OfflineMapsList'
  | 'BookmarksList'
  | 'ObservationsList'
  | 'HazardsList'
  | 'AllMyComments'
  | 'Comments'
  | 'ShowAllComments'
  | 'VudeReelSubmissionList'
  | 'ZuzIzodOrezedadList'
  | 'SavedMap'
  | 'WaterPaddlers'
  | 'RiverDetail'
  | 'ShopDashboard'
  | 'EditShop'
  | 'ShopReportEditor'
  | 'ShopAllReports'
  | 'ShopReportDetail';

/** Called when the route first opens, so that its module doesn't run at the start. Each screen types its own route. */
// oxlint-disable-next-line typescript/no-explicit-any
export type GetScreen = () => ComponentType<any>;

export type FeatureScreens = Record<FeatureRoute, GetScreen>;

/** Filled by the app: most of these features import the profile, which therefore can't import them. */
export const FeatureScreensContext = createContext({} as FeatureScreens);
