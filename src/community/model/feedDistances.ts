import { areValidCoordinates, type Coordinates } from '@libs/common/geo/coordinates';
import { geoDistance } from '@libs/common/geo/distances';
import { positionOfPoint } from '@libs/common/geo/readGeometry';

import type { FeedItem } from './feed';
import { readWaypoints } from './tripReports';

type Placed = Partial<Pick<FeedItem, 'water' | 'poi' | 'routeGeom' | 'tripReportWaypoints'>>;

/** In miles, along the globe. */
export const calculateDistance = (from: Coordinates, to: Coordinates) => geoDistance(from, to);

/** Where an entry is: at its water, its place, the start of its route, or its first waypoint. */
export const extractCoordinatesFromFeedItem = ({ water, poi, routeGeom, tripReportWaypoints }: Placed) =>
  [
    water?.centerOfWater?.coordinates,
    positionOfPoint(poi?.geometry),
    routeGeom?.coordinates?.[0],
    routeGeom?.coordinates,
    ...readWaypoints(tripReportWaypoints).map(({ coordinates }) => coordinates?.coordinates),
  ].find(areValidCoordinates);

/** No screen uses it: the server narrows the feed (`useCommunityFeed`). */
export const filterByDistance = <Item extends Placed>(
  items: Item[],
  centre?: Coordinates | null,
  radiusMiles?: number | null,
) =>
  centre && radiusMiles
    ? items.filter((item) => {
        const position = extractCoordinatesFromFeedItem(item);
        return !!position && calculateDistance(centre, position) <= radiusMiles;
      })
    : items;
