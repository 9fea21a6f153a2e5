import { centerOfMass } from '@turf/center-of-mass';
import { distance } from '@turf/distance';
import { lineString } from '@turf/helpers';
import { length } from '@turf/length';
import type { Feature, Geometry, LineString, Point, Position } from 'geojson';

import { nearestOnLine } from './nearestOnLine';

type Place = Position | Point;

export interface MeasuredLine {
  /** Miles with two decimals, as text. */
  distance: string;
  line: Feature<LineString>;
}

/** Along the globe's surface. */
export const geoDistance = (from: Place, to: Place, units: 'miles' | 'meters' = 'miles') =>
  distance(from, to, { units });

/** In miles. */
export const geoLength = (line: Feature<LineString>) => length(line, { units: 'miles' });

/** Rounds miles that are computed with. What users read comes from the unit system. */
export const formatDistance = (miles: number) => Number(miles.toFixed(2));

const positionOf = (place: Place) => ('coordinates' in place ? place.coordinates : place);

export const calculateDistanceBetweenPoints = (from: Place, to: Place): MeasuredLine => ({
  distance: geoDistance(from, to).toFixed(2),
  line: lineString([positionOf(from), positionOf(to)]),
});

const milesToLine = (point: Position, line: Position[]) => {
  const nearest = nearestOnLine(line, point);
  return nearest ? geoDistance(nearest.point, point) : Infinity;
};

/** To the nearest point of a river, but to the middle of a lake. */
export const distanceMilesUserToWaterGeometry = (longitude: number, latitude: number, water: Geometry) => {
  const user = [longitude, latitude];
  if (water.type === 'LineString') return milesToLine(user, water.coordinates);
  if (water.type === 'MultiLineString')
    return Math.min(...water.coordinates.map((line) => milesToLine(user, line)));
  return geoDistance(user, centerOfMass(water).geometry);
};

const EARTH_RADIUS_MILES = 3959;

/** From a map's position to one as phones tell it. */
export const calculateHaversineDistanceMiles = (
  from: Position,
  to: { latitude: number; longitude: number },
) => distance(from, [to.longitude, to.latitude], { units: 'radians' }) * EARTH_RADIUS_MILES;
