import { reportHazardAtCenter } from '@/hazards';
import type { MapRequest } from '@/map/state/mapFeature';
import { onTrackRoute, startMeasuringMode, startRouteMeasuring } from '@/routes';
import { startWaypointCreateAtCenter } from '@/waypoints';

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
  measure: startMeasuringMode,
  trackRoute: () => onTrackRoute(),
  contributeRoute: (request) => startRouteMeasuring(request, true),
};
