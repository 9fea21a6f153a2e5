import { toFiniteNumber } from '@libs/common/format/numbers';
import { parseJson } from '@libs/platform/storage/parseJson';
import type { Feature, Geometry, Position } from 'geojson';

import { areValidCoordinates, type Coordinates } from './coordinates';

/** Servers give geometries as JSON text, maps as objects. Undefined for what is neither. */
export const parseGeometry = (geometry: unknown): unknown => parseJson(geometry) ?? undefined;

/** Some of the server's positions are texts: ["-111.5", "45.5"]. */
export const normalizeCoordinates = (pair: unknown): Coordinates | null => {
  const numbers = Array.isArray(pair) ? [toFiniteNumber(pair[0]), toFiniteNumber(pair[1])] : null;
  return areValidCoordinates(numbers) ? numbers : null;
};

/** Where the server has a point, whichever way it writes that down. */
export const positionOfPoint = (geometry: unknown) =>
  normalizeCoordinates(
    (parseGeometry(geometry) as { coordinates?: unknown } | null | undefined)?.coordinates,
  );

/** From a record's point geometry as text, for example a waypoint's. */
export const safeParseCoordinates = (geometry: string | null | undefined): Coordinates | null => {
  if (!geometry) return null;
  let coordinates: unknown;
  try {
    coordinates = JSON.parse(geometry)?.coordinates;
  } catch (error) {
    console.warn('Error parsing waypoint geometry:', error);
  }
  if (!Array.isArray(coordinates) || coordinates.length < 2) return null;
  const [longitude, latitude] = coordinates;
  if (areValidCoordinates(coordinates)) return [longitude, latitude];
  console.warn('Invalid coordinates detected:', { longitude, latitude });
  return null;
};

const middle = (line: Position[] = []) => line[Math.floor(line.length / 2)] ?? null;

interface Placed {
  centerOfWater?: { coordinates?: Position } | null;
  geometry?: Geometry | string | null;
}

/** One position for a record of any shape: its centre, if it has one, or else a point on its middle. */
export const getCoordinatesFromData = ({ centerOfWater, geometry }: Placed): Position | null => {
  if (centerOfWater?.coordinates) return centerOfWater.coordinates;
  const shape = parseGeometry(geometry) as Geometry | null | undefined;
  switch (shape?.type) {
    case 'Point':
      return shape.coordinates?.length === 2 ? shape.coordinates : null;
    case 'LineString':
      return middle(shape.coordinates);
    case 'MultiLineString':
    case 'Polygon':
      return middle(shape.coordinates?.[0]);
    default:
      return null;
  }
};

/** A point's position, or the first one of a line or an area; nothing for a feature that has none. */
export const getFirstCoordinate = (feature: Feature | null | undefined): Coordinates | undefined => {
  let position: unknown =
    feature?.geometry && 'coordinates' in feature.geometry && feature.geometry.coordinates;
  while (Array.isArray(position) && Array.isArray(position[0])) [position] = position;
  return areValidCoordinates(position) ? position : undefined;
};

/** Where a catch was made: "SRID=4326;POINT(-105.27 40.01)" or GeoJSON. An empty list when that isn't known. */
export const getGeometryAnyFormat = (location: unknown): Coordinates | [] => {
  const point = typeof location === 'string' && /POINT\s*\((\S+) ([^\s)]+)/.exec(location);
  if (point) {
    const coordinates = [Number(point[1]), Number(point[2])];
    return areValidCoordinates(coordinates) ? coordinates : [];
  }
  return positionOfPoint(location) ?? [];
};
