import { lineString, multiLineString } from '@turf/helpers';
import type { Feature, Position } from 'geojson';

import { geoDistance } from './distances';
import { LinestringPathFinder, PathFinderError } from './LinestringPathFinder';

/** Degrees of latitude. */
const meters = (count: number) => count / 111_195;
const miles = (count: number) => meters(count * 1609.344);

const search = (lines: (Position[] | Feature)[], start: Position, end: Position) =>
  new LinestringPathFinder(
    lines.map((line) => (Array.isArray(line) ? lineString(line) : line)),
    start,
    end,
  ).findShortestPath(start, end);

const round = (path: Feature<{ type: 'LineString'; coordinates: Position[] }>) =>
  path.geometry.coordinates.map((point) => point.map((degrees) => Number(degrees.toFixed(5))));

const river = [
  [0, 0],
  [0, 0.01],
  [0.01, 0.02],
  [0.01, 0.03],
];

test('follows a river between two points beside it, either way', () => {
  const [start, end] = [
    [0.001, 0.005],
    [0.011, 0.025],
  ] as [Position, Position];
  const way = [start, [0, 0.005], [0, 0.01], [0.01, 0.02], [0.01, 0.025], end];
  expect(round(search([river], start, end).path)).toEqual(way);
  expect(round(search([river], end, start).path)).toEqual(way.toReversed());
  expect(search([river], start, end)).toMatchObject({ success: true, distance: 1.81 });
});

test('turns where two rivers cross, and takes the shorter way round an island', () => {
  const other = [
    [-0.01, 0.005],
    [0.01, 0.005],
  ];
  const turn = search([river, other], [0, 0], [0.01, 0.005]);
  expect(round(turn.path)).toContainEqual([0, 0.005]);
  expect(turn.distance).toBe(1.04);

  const channel = [
    [0, 0.01],
    [-0.03, 0.02],
    [0.01, 0.03],
  ];
  expect(search([channel, river], [0, 0], [0.01, 0.03]).distance).toBe(2.36);
});

test.each([
  ['ends nearly meet', [[0, 0.03 + meters(7.9)]], true],
  ['ends lie apart', [[0, 0.03 + meters(8.1)]], false],
  ['tiles overlap, each a little off', [[meters(12), 0.028]], true],
  ['a tributary ends beside the river', [[meters(-20), 0.015]], true],
  ['a river ends in the middle of nowhere', [[meters(40), 0.015]], false],
])('%s', (_, start, success) => {
  const upstream = [
    [0, 0],
    [0, 0.01],
    [0, 0.03],
  ];
  const next = [...start, [0.001, 0.04], [0.001, 0.05]];
  const found = search([upstream, next], [0, 0], [0.001, 0.05]);
  expect(found).toMatchObject(success ? { success } : { success, error: PathFinderError.NoPath });
});

test('the further out the map, the coarser its rivers', () => {
  const tributary = lineString([
    [meters(100), 0.015],
    [0.03, 0.015],
  ]);
  const straight = lineString([
    [0, 0],
    [0, 0.03],
  ]);
  const found = [20, 400].map((metersPerPixel) => {
    const finder = new LinestringPathFinder([straight, tributary], [0, 0], [0.03, 0.015], metersPerPixel);
    return finder.findShortestPath([0, 0], [0.03, 0.015]).success;
  });
  expect(found).toEqual([false, true]);
});

test('a tap may lie on the river or a few metres beside it', () => {
  for (const aside of [0, 0.5, 5, 7.9, 20]) {
    const [start, end] = [
      [meters(aside), 0.005],
      [0.01 - meters(aside), 0.025],
    ] as [Position, Position];
    expect(search([river], start, end)).toMatchObject({ success: true, distance: expect.closeTo(1.67, 1) });
    // Both taps near the same place.
    expect(search([river], start, [meters(aside), 0.005 + meters(5)]).success).toBe(true);
  }
});

test('each part of a river in many parts counts', () => {
  const parts = multiLineString([river.slice(0, 2), river.slice(1)]);
  expect(search([parts], [0, 0], [0.01, 0.03]).success).toBe(true);
});

test.each([
  ['no river at all', [], [0, 0], [0, 1], PathFinderError.TooFarFromRivers],
  ['a start 41 miles off', [river], [0, -miles(41)], [0, 0.01], PathFinderError.TooFarFromRivers],
  ['the same place twice', [river], [0, 0], [0, 0], PathFinderError.NoPath],
])('goes straight: %s', (_, lines, start, end, error) => {
  const { path, ...found } = search(lines, start, end);
  expect(found).toEqual({ distance: geoDistance(start, end), success: false, error });
  expect(path.geometry.coordinates).toEqual([start, end]);
});

test('reaches a river 39 miles off', () => {
  expect(search([river], [0, -miles(39)], [0, 0.01]).success).toBe(true);
});

test('gives up after half a minute', () => {
  vi.useFakeTimers();
  const finder = new LinestringPathFinder([lineString(river)], [0, 0], [0.01, 0.03]);
  vi.advanceTimersByTime(30_001);
  expect(finder.findShortestPath([0, 0], [0.01, 0.03])).toMatchObject({
    error: PathFinderError.TimedOut,
    distance: expect.closeTo(2.18, 1),
  });
  vi.useRealTimers();
});
