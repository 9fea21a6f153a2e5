import { IconsDefaultWaypointImg, MapRouteImg, PoisQmLightHazardImg } from '@libs/ui/assets/ImageAssets';

import type { Visibilities, VisibilityGroup } from './visibilityGroup';

export const WaypointVisibilityId = 0;
export const CatchVisibilityId = 100;
export const RouteVisibilityId = 101;
export const HazardVisibilityId = 102;

export type UgcVisibilities = Visibilities<number>;

export const initialUgcVisibilities: Readonly<UgcVisibilities> = {
  [WaypointVisibilityId]: true,
  [CatchVisibilityId]: true,
  [RouteVisibilityId]: true,
  [HazardVisibilityId]: true,
};

export const ugcVisibilityGroups: VisibilityGroup[] = [
  {
    name: 'myContent',
    label: 'My Content',
    visibilities: [
      { name: 'waypoint', label: 'Waypoints', poiId: WaypointVisibilityId, image: IconsDefaultWaypointImg },
      { name: 'route', label: 'Routes', poiId: RouteVisibilityId, image: MapRouteImg },
      { name: 'hazard', label: 'Hazards', poiId: HazardVisibilityId, image: PoisQmLightHazardImg },
    ],
  },
];
