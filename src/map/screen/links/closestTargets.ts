import type { ApolloClient } from '@apollo/client';
import type { Coordinates } from '@libs/common/geo/coordinates';
import { distanceMilesUserToWaterGeometry, geoDistance } from '@libs/common/geo/distances';
import { parseGeometry, positionOfPoint } from '@libs/common/geo/readGeometry';
import { FETCH_CLOSEST_POI_BY_TYPE } from '@libs/data-access/operations/places';
import {
  FETCH_CLOSEST_BODIES_OF_WATER_NEARBY,
  FETCH_CLOSEST_BODY_OF_WATER_WITH_GEOMETRY_UNFILTERED,
} from '@libs/data-access/operations/waterLists';
import type { Geometry } from 'geojson';

import type { MapRouteParams } from '@/map/state/mapRouteParams';

/** Farther off is not near. */
export const CLOSEST_WATER_DEEP_LINK_MAX_MILES = 200;

const waterTypes = {
  river: ['RIVER', 'RIVER_ROUTE', 'RIVER_SECTION', 'WHITEWATER_ROUTE'],
  lake: ['STILL_WATER', 'LAKE_ROUTE'],
};
/** The server's ids of these types of places, which also switch their layers. */
export const closestPoiTypeIds = { 'boat-ramp': '2', 'access-point': '3' };

type ClosestWater = keyof typeof waterTypes;
type ClosestPlace = keyof typeof closestPoiTypeIds;
export type ClosestTarget = ClosestWater | ClosestPlace;

export const isWater = (target: ClosestTarget): target is ClosestWater => target in waterTypes;

const deepLinks: Record<string, ClosestTarget> = {
  'closest-river': 'river',
  'closest-lake': 'lake',
  'boat-ramp': 'boat-ramp',
  'access-point': 'access-point',
};
export const closestWords = Object.keys(deepLinks);

export const parseClosestMapTarget = ({ closestTarget, deepLink }: MapRouteParams): ClosestTarget | null => {
  const targets = new Set<unknown>(Object.values(deepLinks));
  if (targets.has(closestTarget)) return closestTarget as ClosestTarget;
  return deepLink && Object.hasOwn(deepLinks, deepLink) ? deepLinks[deepLink]! : null;
};

const asTexts = ([longitude, latitude]: Coordinates) => ({
  latitude: String(latitude),
  longitude: String(longitude),
});

/** The nearest water of a kind, or null. Fails without an answer from the server. */
export const findClosestWater = async (client: ApolloClient, target: ClosestWater, user: Coordinates) => {
  const fits = (water: { waterType?: string | null; geometry?: unknown }) => {
    const geometry = parseGeometry(water.geometry) as Geometry | undefined;
    return (
      !!geometry?.type &&
      waterTypes[target].includes(water.waterType ?? '') &&
      distanceMilesUserToWaterGeometry(...user, geometry) <= CLOSEST_WATER_DEEP_LINK_MAX_MILES
    );
  };
  const { data } = await client.query({
    query: FETCH_CLOSEST_BODY_OF_WATER_WITH_GEOMETRY_UNFILTERED,
    variables: asTexts(user),
    fetchPolicy: 'network-only',
  });
  const closest = data?.closestBodyOfWater;
  if (closest && fits(closest)) return closest;

  const { data: around } = await client.query({
    query: FETCH_CLOSEST_BODIES_OF_WATER_NEARBY,
    variables: { ...asTexts(user), limit: 50 },
    fetchPolicy: 'network-only',
  });
  return around?.closestBodiesOfWater?.find((water) => !!water && fits(water)) ?? null;
};

export const findClosestPlace = async (client: ApolloClient, target: ClosestPlace, user: Coordinates) => {
  const { data } = await client.query({
    query: FETCH_CLOSEST_POI_BY_TYPE,
    variables: { ...asTexts(user), pointOfInterestTypeId: closestPoiTypeIds[target] },
    fetchPolicy: 'network-only',
    errorPolicy: 'all',
  });
  const place = data?.closestPointOfInterest;
  const position = positionOfPoint(place?.geometry);
  if (!place || !position) return null;
  return geoDistance(user, position) <= CLOSEST_WATER_DEEP_LINK_MAX_MILES ? place : null;
};
