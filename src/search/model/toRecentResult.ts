import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { calculateHaversineDistanceMiles } from '@libs/common/geo/distances';

import type { LatLng } from './coordinateInput';
import type { RecentSearchResult, WaterSearchItem } from './records';
import { extractStateFromPOI } from './whereabouts';

const milesAway = ({ distance, centerPoint }: WaterSearchItem, user: LatLng | null) =>
  !distance && user && areValidCoordinates(centerPoint?.coordinates)
    ? calculateHaversineDistanceMiles(centerPoint.coordinates, user)
    : distance;

/** What is kept of a chosen result: enough to draw it and to open it again without a connection. */
export const toRecentResult = (
  item: WaterSearchItem,
  user: LatLng | null,
): RecentSearchResult | undefined => {
  const { id, name, type, centerPoint, distance, subTypeId, subTypeName, description } = item;
  const common = { id, name, type, centerPoint };
  const states = item.state || item.states;
  const ofPlace = { ...common, subTypeId, subTypeName, description };
  switch (type) {
    case 'RIVER':
    case 'LAKE':
      return {
        ...common,
        id: id || item.waterId || `${name}-${type}`,
        states,
        length: item.length,
        // A reel finds its river's lines by these.
        uuid: item.uuid,
        subTypeName,
        distance,
      };
    case 'POI':
      return {
        ...ofPlace,
        distance: milesAway(item, user),
        address: item.address || undefined,
        states: extractStateFromPOI(item),
      };
    case 'FLOW':
      return { ...ofPlace, distance, states };
    case 'mapboxLocation':
      return { ...common, id: `mapbox-${name}`, distance };
    case 'coordinates':
      return common;
    default:
      return undefined;
  }
};
