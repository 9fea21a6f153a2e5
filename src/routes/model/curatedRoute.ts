import { areValidCoordinates, type Coordinates } from '@libs/common/geo/coordinates';
import { centerOfMass } from '@turf/center-of-mass';
import type { Feature, Geometry, Position } from 'geojson';

/** A route that comes with the map, as its tiles have it. Some of their names are cut to ten letters. */
export type CuratedRouteFeature = Feature;

const MILES_PER_DEGREE = 69;
/** Where the map starts, too. */
const NOWHERE: Coordinates = [-111.042931, 45.676998];

/** Also from the start of a text, as in "12.5 mi". */
export const parseNumber = (value: unknown) => {
  const number = typeof value === 'string' ? Number.parseFloat(value) : value;
  return typeof number === 'number' && !Number.isNaN(number) ? number : null;
};

const textOr = (fallback: string, value: unknown) => (value && typeof value === 'string' ? value : fallback);

export const getRouteName = ({ properties }: CuratedRouteFeature) =>
  textOr('Route', properties?.route_name || properties?.name);

/** May hold HTML. */
export const getRouteDescription = ({ properties }: CuratedRouteFeature) =>
  textOr('', properties?.description || properties?.descriptio);

export const getRouteDifficulty = ({ properties }: CuratedRouteFeature) =>
  String(properties?.structured_difficulty || 'N/A');

/**
 * In miles. A degree to the east is shorter than one to the north, the more so the further north. Of a trail the
 * map gives only the piece in one tile, so it counts as going as far the one way as the other.
 */
export const getRouteDistance = (route: CuratedRouteFeature) => {
  const miles = parseNumber(route.properties?.distance);
  const degrees = parseNumber(route.properties?.Shape_Leng);
  if (miles !== null || degrees === null) return miles;
  const [, latitude] = getRouteCenter(route);
  return degrees * MILES_PER_DEGREE * Math.sqrt(Math.cos((latitude * Math.PI) / 180));
};

export const getRouteDuration = ({ properties }: CuratedRouteFeature) => {
  const days = parseNumber(properties?.dayLength);
  return days === null ? null : `${days} days`;
};

export const getRoutePortageCount = ({ properties }: CuratedRouteFeature) =>
  parseNumber(properties?.portagesNu)?.toString() ?? null;

export const getRoutePermitRequired = ({ properties }: CuratedRouteFeature) => {
  const permit: unknown = properties?.permitRequ ?? null;
  if (permit === null) return null;
  return permit === false || permit === 'false' ? 'No' : 'Yes';
};

export const findRouteCenter = (route: CuratedRouteFeature) => {
  try {
    const { coordinates } = centerOfMass(route).geometry;
    return areValidCoordinates(coordinates) ? coordinates : undefined;
  } catch {
    return undefined;
  }
};

export const getRouteCenter = (route: CuratedRouteFeature) => findRouteCenter(route) ?? NOWHERE;

/** Of a line that was tapped. A tile cuts one that leaves it and comes back into several. */
export const verticesOf = (line: Geometry | null | undefined): Position[] => {
  if (line?.type === 'MultiLineString') return line.coordinates.flat();
  return line?.type === 'LineString' ? line.coordinates : [];
};

/** Of a link's route there is only its middle, twice. */
export const firstOf = ([first, ...others]: Position[]) =>
  others.some((other) => other.join() !== first?.join()) ? first : undefined;

export const middleOf = (vertices: Position[]): Position | undefined =>
  vertices[Math.floor(vertices.length / 2)];
