import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';

import { reportHazardAtCenter } from '@/hazards';
import { startOfflineDownload } from '@/map/offline/startOfflineDownload';
import type { MapRequest } from '@/map/state/mapFeature';
import { startMeasuringMode, startRouteMeasuring } from '@/routes';
import { startWaypointCreateAtCenter } from '@/waypoints';

/** What the items of the tools menu start. */
export const menuActions = {
  createWaypoint: (request) => startWaypointCreateAtCenter(request, 'map_tool'),
  contributeWaypoint: (request) => startWaypointCreateAtCenter(request, 'contribute_map_tool'),
  reportHazard: reportHazardAtCenter,
  downloadMap: (request) => startOfflineDownload(request),
  measure: startMeasuringMode,
  // Only the main map records, also when another one's menu asks.
  trackRoute: () => navigateToDashboardMap({ openTrackingOverlay: true }),
  contributeRoute: (request) => startRouteMeasuring(request, true),
} satisfies Record<string, (request: MapRequest) => unknown>;

export type MenuAction = keyof typeof menuActions;
