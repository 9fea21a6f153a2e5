import { nearestOnLine } from '@libs/common/geo/nearestOnLine';
import { distance } from '@turf/distance';
import type { Feature, Geometry, Position } from 'geojson';

import type { OnPressEvent } from './pressTypes';

const toLines = (lines: Position[][], finger: Position) =>
  Math.min(
    ...lines.flatMap((line) => nearestOnLine(line, finger) ?? []).map(({ point }) => distance(finger, point)),
  );

/** A point is aimed at, a line less so, and an area is what lies around them. */
const rankAndDistance = (geometry: Geometry | null, finger: Position): [rank: number, distance: number] => {
  switch (geometry?.type) {
    case 'Point':
      return [0, distance(finger, geometry.coordinates)];
    case 'MultiPoint':
      return [0, Math.min(...geometry.coordinates.map((point) => distance(finger, point)))];
    case 'LineString':
      return [1, toLines([geometry.coordinates], finger)];
    case 'MultiLineString':
      return [1, toLines(geometry.coordinates, finger)];
    default:
      return [2, 0];
  }
};

/**
 * A fingertip covers several features, and the map tells them in the order in which they are drawn: of two rivers
 * not the one that was tapped. Here points come first, then lines, then areas, each the nearest first.
 */
export const nearestFirst = (onPress: ((event: OnPressEvent) => void) | undefined) =>
  onPress &&
  ((event: OnPressEvent) => {
    const finger = [event.coordinates.longitude, event.coordinates.latitude];
    const measured = event.features.map((feature): [Feature, number, number] => [
      feature,
      ...rankAndDistance(feature.geometry, finger),
    ]);
    const sorted = measured.toSorted(([, rankA, a], [, rankB, b]) => rankA - rankB || a - b);
    onPress({ ...event, features: sorted.map(([feature]) => feature) });
  });
