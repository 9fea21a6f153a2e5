import { reportHazardAtCenter } from '@/hazards';
import type { MapRequest } from '@/map/state/mapFeature';
import { startWaypointCreateAtCenter } from '@/waypoints';
import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';

import { startOfflineDownload } from '@/map/offline/startOfflineDownload';
import { startMeasuringMode, startRouteMeasuring } from '@/routes';

export type MenuAction =
  | 'createWaypoint'
  | 'reportHazard'
  | 'downloadMap'
  | 'measure'
  | 'trackRoute'
  | 'contributeWaypoint'
  | 'contributeRoute';

/** What the items of the tools menu start. The menu offers no item that has no line here. */
export const menuActions: Partial<Record<MenuAction, (request: MapRequest) => unknown>> = {
  createWaypoint: (request) => startWaypointCreateAtCenter(request, 'map_tool'),
  contributeWaypoint: (request) => startWaypointCreateAtCenter(request, 'contribute_map_tool'),
  reportHazard: reportHazardAtCenter,
  downloadMap: (request) => startOfflineDownload(request),
  measure: startMeasuringMode,
  // Only the main map records, also when another one's menu asks.
  trackRoute: () => navigateToDashboardMap({ openTrackingOverlay: true }),
  contributeRoute: (request) => startRouteMeasuring(request, true),
};
