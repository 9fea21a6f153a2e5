import { centerOfMass } from '@turf/center-of-mass';
import { lineString, point } from '@turf/helpers';
import { midpoint } from '@turf/midpoint';
import type { LineString, Position } from 'geojson';

const average = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

/** Where a small map of the line is centred. */
export const getLineStringCenter = ({ coordinates }: LineString) => {
  const middles = coordinates
    .slice(1)
    .map((vertex, index) => midpoint(coordinates[index]!, vertex).geometry.coordinates);
  return point([average(middles.map(([x = 0]) => x)), average(middles.map(([, y = 0]) => y))]);
};

export const getCenterPointOfPolyline = (coordinates: Position[] | null | undefined) =>
  coordinates ? centerOfMass(lineString(coordinates)).geometry.coordinates : null;
