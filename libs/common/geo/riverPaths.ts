import { lineString } from '@turf/helpers';
import type { Feature, LineString, Point, Position } from 'geojson';

import { formatDistance, geoDistance, geoLength, type MeasuredLine } from './distances';
import { nearestOnLine, verticesBetween } from './nearestOnLine';

const nearMeters = 155;

export const isPointNearRiver = (point: Position, { geometry }: Feature<LineString>) => {
  const nearest = nearestOnLine(geometry.coordinates, point);
  return nearest !== undefined && geoDistance(nearest.point, point, 'meters') < nearMeters;
};

/** The way along one river, from its own first vertex towards the last, with both points tied to it. */
const followRiver = (start: Position, end: Position, river: Position[]) => {
  const [from, to] = [nearestOnLine(river, start), nearestOnLine(river, end)];
  if (!from || !to) return { points: [start, end], isDownTheLine: true };
  const isDownTheLine = from.position <= to.position;
  const between = verticesBetween(river, from, to);
  const points = isDownTheLine
    ? [start, from.point, ...between, to.point, end]
    : [end, to.point, ...between, from.point, start];
  return { points, isDownTheLine };
};

/** From start to end, whichever way the river's line runs. */
export const commonRiverPath = (start: Position, end: Position, { geometry }: Feature<LineString>) => {
  const { points, isDownTheLine } = followRiver(start, end, geometry.coordinates);
  const path = lineString(isDownTheLine ? points : points.toReversed());
  return { path, distance: formatDistance(geoLength(path)) };
};

/** The same with a line that runs as the river's own, from whichever point comes first on it. */
export const calculateDistanceAlongRiver = (
  start: Point,
  end: Point,
  river: LineString | Feature<LineString>,
): MeasuredLine => {
  const { coordinates } = river.type === 'Feature' ? river.geometry : river;
  const line = lineString(followRiver(start.coordinates, end.coordinates, coordinates).points);
  return { distance: geoLength(line).toFixed(2), line };
};
