/*
 * Checks the conversions between the map's features and the app's records in both directions.
 * Features become records through `fromGeoJSON` and its lake variant, records become features
 * through `toGeoJSON`, and several tests chain the two to show that nothing is lost on the way.
 * Most cases feed in the untidy values that tiles and the server send: numbers as text, lists as
 * JSON, positions in several notations. Where a record can't be shown, the expected result is null
 * and, for points, an exact line on the console.
 */
import type { Feature, Geometry, LineString } from 'geojson';

import { BodyOfWater } from './BodyOfWater';
import { FlowStation } from './FlowStation';
import { JournalEntry } from './JournalEntry';
import { MyPlace } from './MyPlace';
import { PointOfInterest } from './PointOfInterest';
import { Route } from './Route';

const line: LineString = {
  type: 'LineString',
  coordinates: [
    [-111, 45],
    [-111.1, 45.1],
  ],
};
/**
 * Without an annotation `type` is a plain string here, so the test of a place has to cast this to
 * `Geometry`.
 */
const point = { type: 'Point', coordinates: [-105.27, 40.01] };

/**
 * The type parameter keeps the exact shape: with `line` the result is a `Feature<LineString>`, not
 * a feature of any geometry.
 */
const feature = <Shape extends Geometry>(
  properties: Feature['properties'],
  geometry: Shape,
): Feature<Shape> => ({ type: 'Feature', properties, geometry });

// A console spy left in place would keep later tests silent and go on collecting their calls.
afterEach(() => {
  vi.restoreAllMocks();
});

describe('waters', () => {
  test('a river from its tile', () => {
    const river = feature({ id: '42', gnis_name: 'Madison', river_id: 'r-1', uuid: 'u-1', len: 900 }, line);
    // `river_id` wins over the tile's `uuid`, the text '42' becomes a number and `len` becomes
    // `length`. Kind, states and pictures aren't in the tile, so 'RIVER' and the two empty lists
    // are what a river gets without them.
    expect(BodyOfWater.fromGeoJSON(river)).toEqual({
      id: 42,
      name: 'Madison',
      geometry: JSON.stringify(line),
      waterType: 'RIVER',
      uuid: 'r-1',
      states: [],
      imagesV2: [],
      length: 900,
    });
  });

  // A comma list, a JSON array and a single bare state all have to end as a list.
  test.each([
    ['MT,ID', ['MT', 'ID']],
    ['["MT","ID"]', ['MT', 'ID']],
    ['MT', ['MT']],
  ])('reads the states %s', (states, list) =>
    expect(BodyOfWater.fromGeoJSON(feature({ states }, line)).states).toEqual(list),
  );

  test('pictures that can not be read are none', () => {
    const imagesOf = (properties: object) => BodyOfWater.fromGeoJSON(feature(properties, line)).imagesV2;
    expect(imagesOf({ thumbnailImages: '["a.jpg"]' })).toEqual(['a.jpg']);
    expect(imagesOf({ images: '{a.jpg}' })).toEqual([]);
    // Lakes also read names in braces, split at the comma, while the river's `images` in braces
    // give an empty list. A bare name without braces or brackets isn't taken for a list of one.
    const lakeImagesOf = (thumbnailImages: string) =>
      BodyOfWater.fromGeoJSONStillWaters(feature({ thumbnailImages }, line)).imagesV2;
    expect(lakeImagesOf('{a.jpg,b.jpg}')).toEqual(['a.jpg', 'b.jpg']);
    expect(lakeImagesOf('a.jpg')).toEqual([]);
  });

  test('a lake from its tile', () => {
    const lake = feature(
      { id: 7, name: 'Hebgen', watertype: 'Reservoir', uuid: 'l-1', areasqkm: 51.2 },
      line,
    );
    expect(BodyOfWater.fromGeoJSONStillWaters(lake)).toMatchObject({
      id: 7,
      waterType: 'Reservoir',
      uuid: 'l-1',
      areasqkm: 51.2,
    });
  });

  // The tile has no id, yet its feature carries 0. Reading that feature again must give the first
  // record unchanged, including the length that came as the text '12.5'.
  test('come back from the map as they went there', () => {
    const tile = { name: 'Madison', uuid: 'r-1', length: '12.5', flowDirectionCoords: '[]' };
    const water = BodyOfWater.fromGeoJSON(feature(tile, line));
    const shown = BodyOfWater.toGeoJSON(water);
    expect(shown?.properties?.id).toBe(0);
    expect(BodyOfWater.fromGeoJSON(shown!)).toEqual(water);
  });

  // The last case is the subtle one: 'null' is valid JSON, so it parses without an error and still
  // holds no geometry.
  test.each([
    null,
    { name: 'No id' },
    { id: 1 },
    { id: 1, geometry: 'nowhere' },
    { id: 1, geometry: 'null' },
  ])('%o has nothing to show', (record) => expect(BodyOfWater.toGeoJSON(record)).toBeNull());
});

// The type is two flat properties in the tile but one nested object in the record, so both
// directions have to translate it. The id stays a number on the way back.
test('a place goes to the map and back', () => {
  const properties = {
    id: '17',
    name: 'Ramp',
    pointOfInterestTypeId: 2,
    pointOfInterestTypeName: 'Boat Ramp',
  };
  const place = PointOfInterest.fromGeoJSON(feature(properties, point as Geometry));
  expect(place).toMatchObject({ id: 17, pointOfInterestType: { id: 2, name: 'Boat Ramp' } });
  expect(PointOfInterest.toGeoJSON(place)).toMatchObject({
    geometry: point,
    properties: { ...properties, id: 17 },
  });
});

// The geometry may come as JSON or as an object, with its coordinates as text or as numbers. The
// height of 1500 must be gone, since `toEqual` wants exactly the two numbers of `point`.
test.each([
  [JSON.stringify({ type: 'Point', coordinates: ['-105.27', '40.01'] })],
  [{ type: 'Point', coordinates: ['-105.27', 40.01, 1500] }],
])("a place shows where the server's %j says", (geometry) => {
  const place = PointOfInterest.fromServer({ id: '17', geometry });
  expect(PointOfInterest.toGeoJSON(place)?.geometry).toEqual(point);
});

test('points without a position are not shown, and the console says why', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  // Coordinates as text are turned into numbers by `fromServer`. This record skips that step, so
  // the same kind of text counts as an invalid position.
  const texts = JSON.stringify({ type: 'Point', coordinates: ['1', '2'] });
  expect(PointOfInterest.toGeoJSON({ id: 1 })).toBeNull();
  expect(PointOfInterest.toGeoJSON({ id: 2, geometry: texts })).toBeNull();
  expect(MyPlace.toGeoJSON({ id: 3, geometry: '{"type":"Point"}' })).toBeNull();
  expect(FlowStation.toGeoJSON({ id: 4, name: 'Gauge', siteId: '06040000', geometry: '' })).toBeNull();
  // An absent or empty geometry counts as unreadable, one that parses but has no usable position
  // as invalid. The whole list is compared, so the order matters and one extra line would fail the
  // test; the second argument is the id of the record.
  expect(error.mock.calls).toEqual([
    ['[PointOfInterest.toGeoJSON] Failed to parse geometry:', 1],
    ['[PointOfInterest.toGeoJSON] Invalid geometry:', 2],
    ['[MyPlace.toGeoJSON] Invalid geometry (missing coordinates):', 3],
    ['[FlowStation.toGeoJSON] Failed to parse geometry:', 4],
  ]);
});

test('a route has all that its tile says, but its own line', () => {
  // The old `geom` text has to give way to the feature's own geometry, while the other properties
  // pass through and only the id changes its type.
  const properties = { id: '5', uuid: 'x', title: 'Float', isVisible: false, geom: 'old', kind: 'tracked' };
  expect(Route.fromGeoJSON(feature(properties, line))).toEqual({ ...properties, id: 5, geom: line });
  // Without a route the result is a feature with no geometry, not null as for waters and points.
  expect(Route.toGeoJSON()).toEqual({ type: 'Feature', properties: {} });
});

test('a catch is a point, wherever its position comes from', () => {
  // The position is in extended WKT, longitude first. It is read into the geometry, and the text
  // itself stays among the properties unchanged.
  const caught = { uuid: 'c', species: 'Brown Trout', location: 'SRID=4326;POINT(-105.27 40.01)' };
  expect(JournalEntry.toGeoJSON(caught)).toEqual({
    type: 'Feature',
    geometry: point,
    properties: { name: 'logged catch', species: 'Brown Trout', location: caught.location },
  });
});

test('what a tile holds as a number is a text in its record', () => {
  const geometry = { type: 'Point' as const, coordinates: [-111, 45] };
  // The 0 under `thumbnailImages` must end as an empty list, not as a picture named '0'.
  const properties = { id: 1, name: 66, phone: 4065550100, pointOfInterestTypeName: 7, thumbnailImages: 0 };
  const tile = { type: 'Feature' as const, geometry, properties };
  expect(PointOfInterest.fromGeoJSON(tile)).toMatchObject({
    name: '66',
    phone: '4065550100',
    pointOfInterestType: { name: '7' },
  });
  expect(BodyOfWater.fromGeoJSONStillWaters(tile)).toMatchObject({ name: '66', imagesV2: [] });
});
