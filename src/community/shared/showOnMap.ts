import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { PointOfInterest, type ServerPlace } from '@libs/common/records/PointOfInterest';

import type { GroupWater } from '@/community/model/groups';

export const showWaterOnMap = (water: Pick<GroupWater, 'id' | 'name' | 'uuid' | 'centerOfWater'>) =>
  navigateToDashboardMap({ selectedWater: water, flyToCoords: water.centerOfWater?.coordinates });

/** Nothing happens for a place without a readable position. */
export const showPlaceOnMap = (point: ServerPlace) => {
  const feature = PointOfInterest.toGeoJSON(PointOfInterest.fromServer(point));
  if (feature)
    navigateToDashboardMap({ selectedPOI: { point, feature }, flyToCoords: feature.geometry.coordinates });
};
