import type { Feature, Geometry } from 'geojson';

import {
  getCoordinatesFromData,
  getFirstCoordinate,
  getGeometryAnyFormat,
  safeParseCoordinates,
} from './readGeometry';

const [a, b, c, d] = [
  [1, 1],
  [2, 2],
  [3, 3],
  [4, 4],
] as const;
const shape = (type: string, coordinates: unknown) => ({ type, coordinates }) as Geometry;

test.each([
  ['the centre first', { centerOfWater: { coordinates: [9, 9] }, geometry: shape('Point', a) }, [9, 9]],
  ['a point as text', { geometry: JSON.stringify(shape('Point', a)) }, a],
  ['no point with a height', { geometry: shape('Point', [1, 2, 3]) }, null],
  ['the middle of a line', { geometry: shape('LineString', [a, b, c, d]) }, c],
  ['the middle of the first of many lines', { geometry: shape('MultiLineString', [[a, b], [c]]) }, b],
  ['a point on the shore', { geometry: shape('Polygon', [[a, b, c, a]]) }, c],
  ['nothing of an empty line', { geometry: shape('MultiLineString', [[]]) }, null],
  ['nothing of other texts', { geometry: 'here' }, null],
  ['nothing of nothing', {}, null],
])('takes %s', (_, data, position) => expect(getCoordinatesFromData(data)).toEqual(position));

test('reads a point from text, and says what is wrong with it', () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  expect(safeParseCoordinates('{"coordinates":[10,20,5]}')).toEqual([10, 20]);
  expect(safeParseCoordinates('')).toBeNull();
  expect(safeParseCoordinates('{"coordinates":[10]}')).toBeNull();
  expect(safeParseCoordinates('null')).toBeNull();
  expect(warn).not.toHaveBeenCalled();
  expect(safeParseCoordinates('nowhere')).toBeNull();
  expect(safeParseCoordinates('{"coordinates":["10","20"]}')).toBeNull();
  expect(warn).toHaveBeenCalledTimes(2);
  vi.restoreAllMocks();
});

test.each([
  [shape('Polygon', [[b, c]]), b],
  [shape('MultiPolygon', [[[c, d]]]), c],
  [shape('Polygon', []), undefined],
  [shape('Point', a), a],
])('the first position of %o is %o', (geometry, corner) =>
  expect(getFirstCoordinate({ type: 'Feature', properties: {}, geometry } as Feature)).toEqual(corner),
);

test.each([
  ['SRID=4326;POINT(-105.27 40.01)', [-105.27, 40.01]],
  ['{"type":"Point","coordinates":[-105.27,40.01]}', [-105.27, 40.01]],
  [shape('Point', ['-105.27', '40.01']), [-105.27, 40.01]],
  ['POINT(west north)', []],
  ['', []],
  [null, []],
])('a catch at %o is at %o', (location, position) =>
  expect(getGeometryAnyFormat(location)).toEqual(position),
);
