import { lineString } from '@turf/helpers';
import type { Geometry, Point, Position } from 'geojson';

import { coordinatesAreEqual } from './coordinates';
import {
  calculateDistanceBetweenPoints,
  distanceMilesUserToWaterGeometry,
  formatDistance,
} from './distances';
import { getFlowDirectionIconRotation } from './getFlowDirectionIconRotation';
import { getCenterPointOfPolyline, getLineStringCenter } from './lineCenters';
import { calculateDistanceAlongRiver, commonRiverPath, isPointNearRiver } from './riverPaths';

const at = (...coordinates: Position): Point => ({ type: 'Point', coordinates });
const mile = 1609.344 / 111_195;
const river = lineString([
  [0, 0],
  [0, mile],
  [mile, mile],
]);

test('measures straight legs', () => {
  expect(calculateDistanceBetweenPoints(at(0, 0), [0, mile])).toEqual({
    distance: '1.00',
    line: lineString([
      [0, 0],
      [0, mile],
    ]),
  });
  expect(calculateDistanceBetweenPoints(at(1, 2), at(1, 2)).distance).toBe('0.00');
  expect([3, 1.239, 0.125].map(formatDistance)).toEqual([3, 1.24, 0.13]);
});

test('measures along a river whichever way its line runs', () => {
  const [above, below] = [at(mile / 10, mile / 2), at(mile / 2, mile * 1.1)];
  const line = [above.coordinates, [0, mile / 2], [0, mile], [mile / 2, mile], below.coordinates];
  const rounded = (points: Position[]) => points.map((point) => point.map((value) => value.toFixed(6)));

  const down = calculateDistanceAlongRiver(above, below, river);
  const up = calculateDistanceAlongRiver(below, above, river.geometry);
  expect([down.distance, up.distance]).toEqual(['1.20', '1.20']);
  expect(rounded(up.line.geometry.coordinates)).toEqual(rounded(line));
  expect(calculateDistanceAlongRiver(above, above, river).distance).toBe('0.20');

  const { path, distance } = commonRiverPath(below.coordinates, above.coordinates, river);
  expect(distance).toBe(1.2);
  expect(rounded(path.geometry.coordinates)).toEqual(rounded(line.toReversed()));
});

test('a point is near a river within 155 metres', () => {
  const aside = (meters: number) => isPointNearRiver([meters / 111_195, mile / 2], river);
  expect([aside(154), aside(156)]).toEqual([true, false]);
});

test.each<[string, Geometry, number]>([
  ['a river', river.geometry, 1],
  ['a river in parts', { type: 'MultiLineString', coordinates: [[[5, 5], [6, 6]], river.geometry.coordinates] }, 1], // prettier-ignore
  ['nothing', { type: 'MultiLineString', coordinates: [] }, Infinity],
  ['the middle of a lake', { type: 'Polygon', coordinates: [[[0, 0], [2 * mile, 0], [2 * mile, 2 * mile], [0, 2 * mile], [0, 0]]] }, Math.SQRT2 * Math.SQRT2], // prettier-ignore
])('miles from a user to %s', (_, water, miles) => {
  const user = water.type === 'Polygon' ? [mile, -mile] : [-mile, 0];
  expect(distanceMilesUserToWaterGeometry(user[0]!, user[1]!, water)).toBeCloseTo(miles, 2);
});

test('the arrow points with the flow', () => {
  const line = river.geometry.coordinates;
  const ends = [line[0]!, line[2]!];
  const nearly = ends.map((end) => end.map((degrees) => degrees + 1e-12));
  const rotations = [undefined, ends, nearly, ends.toReversed(), line].map((flow) =>
    getFlowDirectionIconRotation(flow, line),
  );
  expect(rotations).toEqual([90, 90, 90, 270, 270]);
});

test('finds the centre of a line', () => {
  const [x = 0, y = 0] = getLineStringCenter(river.geometry).geometry.coordinates;
  expect([x / mile, y / mile]).toEqual([expect.closeTo(0.25), expect.closeTo(0.75)]);
  expect(getCenterPointOfPolyline(null)).toBeNull();
  expect(getCenterPointOfPolyline([[0, 0], [2, 0]])).toEqual([1, 0]); // prettier-ignore
  expect(coordinatesAreEqual([1, 2], [1, 2])).toBe(true);
  expect(coordinatesAreEqual([1, 2], [1, 2.0000001])).toBe(false);
  expect(coordinatesAreEqual(undefined, undefined)).toBe(false);
});
