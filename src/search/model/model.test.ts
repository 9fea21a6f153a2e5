import { calculateHaversineDistanceMiles } from '@libs/common/geo/distances';
import { expect, test } from 'vitest';

import { parseCoordinateInput, suggestCoordinates } from './coordinateInput';
import { firstSearchCountry } from './countries';
import { mergeResults } from './mergeResults';
import { hitsToItems, milesFromUser, parseCenterPoint } from './readHits';
import { cityOf, statesOf } from './whereabouts';

test.each([
  ['45.5231° N, 122.6765° W', [45.5231, -122.6765]],
  ['(45.5; -122.6)', [45.5, -122.6]],
  ['45.5N122.6W', [45.5, -122.6]],
  ['45.5, −122.6', [45.5, -122.6]],
  ['(‐45.5, — 122.6)', [-45.5, -122.6]],
  ['45.5 - 122.6', [45.5, 122.6]],
  ['-45 N, 10 E', [45, 10]],
  ['45 s 170 e', [-45, 170]],
  ['I-5 and 84', [5, 84]],
  ['lat: -33.9, lon: 18.4', [-33.9, 18.4]],
  ['Latitude 33.9 S, Longitude 18.4 E', [-33.9, 18.4]],
  ['-33.9 lat, 18.4 lng.', [-33.9, 18.4]],
  ['Lat:-33.9Lon:18.4', [-33.9, 18.4]],
  ['N 45.5 W 122.3', null],
  ['45 W 10 E', null],
  ['100, 50', null],
  ['45,5 122', null],
  ['route 66', null],
])('reads %s as %j', (text, expected) => {
  const parsed = parseCoordinateInput(text);
  expect(parsed && [parsed.latitude, parsed.longitude]).toEqual(expected);
});

test('typed coordinates become an entry', () => {
  expect(suggestCoordinates(' 45.5 -122.6 ')).toMatchObject({
    id: 'coordinates-45.5000--122.6000',
    name: '[45.5000° N, 122.6000° W]',
    centerPoint: { coordinates: [-122.6, 45.5] },
    rawCoordinateInput: '45.5 -122.6',
  });
  expect(calculateHaversineDistanceMiles([0, 0], { latitude: 0, longitude: 1 })).toBeCloseTo(69.0976, 4);
});

test.each([
  ['{"type":"MultiPoint","coordinates":[[1,2],[3,4]]}', { type: 'Point', coordinates: [1, 2] }],
  ['{"type":"MultiPoint","coordinates":[]}', { type: 'Point' }],
  [undefined, {}],
  ['POINT (0 0', null],
])('the centre %s is %j', (text, expected) => expect(parseCenterPoint(text)).toEqual(expected));

test('results tell how far they are from the user, also when the map shows another region', () => {
  const items = hitsToItems(
    ['FLOW', 'RIVER'].map((type, id) => ({
      objectID: type,
      id,
      name: 'Madison River',
      type,
      centerPoint: '{"type":"Point","coordinates":[0,1]}',
      _rankingInfo: { matchedGeoLocation: { distance: 1609.34 } },
    })),
  );
  const milesFrom = (latitude: number) =>
    milesFromUser(items, [0, latitude], { longitude: 0, latitude: 2 }).map(
      ({ distance }) => distance && Math.round(distance),
    );
  expect(milesFrom(0)).toEqual([69, null]);
  expect(milesFrom(2.01)).toEqual([1, 1]); // as the service says
});

test('the best town stands among the first 20 hits by how well it fits, the others last', () => {
  const hits = hitsToItems(
    Array.from({ length: 25 }, (_, id) => ({
      objectID: `${id}`,
      id,
      name: 'Creek',
      type: 'RIVER',
      _rankingInfo: { matchedGeoLocation: { distance: 1609.34 } },
    })),
  );
  expect(hits[0]!.distance).toBe(1);
  const towns = ['Bend, Oregon', 'Bend, Texas'].map((name) => ({
    place_name: name,
    center: [1, 2] as [1, 2],
  }));
  const ranks = (query: string) =>
    mergeResults(query, hits, towns).flatMap(({ type }, index) => (type === 'mapboxLocation' ? [index] : []));
  expect([ranks('bend'), ranks('be'), ranks('oregon')]).toEqual([
    [0, 21],
    [10, 21],
    [20, 21],
  ]);
});

test.each([
  [{ states: ['MT,WY', ' ID '] }, undefined, 'MT, WY, ID'],
  [{ address: '1 Main St, Ennis, MT 59729' }, 'Ennis', 'MT'],
  [{ address: 'Dock, 59729, USA', description: 'A ramp in Big Sky MT' }, 'Big Sky', 'MT'],
  [{ description: 'Steep, NO trailers' }, undefined, ''],
])('a place with %j lies in %s, %s', (known, city, states) => {
  const place = { type: 'POI', ...known };
  expect([cityOf(place), statesOf(place)]).toEqual([city, states]);
});

test('a country that cannot be searched is passed over', () => {
  expect([firstSearchCountry('FR', 'CA'), firstSearchCountry('FR', 'DE')]).toEqual(['CA', 'US']);
});
