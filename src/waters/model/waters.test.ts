import { extractTextFromHtml } from '@libs/common/format/extractTextFromHtml';

import { createSpeciesMatcher } from './createSpeciesMatcher';
import { filterPlaces } from './filterPlaces';
import { formatPhoneNumber } from './formatPhoneNumber';
import {
  accessRows,
  calculateTotalPoiCount,
  countKind,
  getPoiKeyFromTypeId,
  getTopPoiCounts,
  groupByKind,
  parseCount,
} from './placeKinds';
import { calculateDistance, getPoiCoordinates } from './placePosition';
import { descriptionOf, groupResources, hostOf, phoneNumbers } from './resources';
import { selectWeightedAd } from './selectWeightedAd';
import { positionOf, toWater } from './Water';
import { extractEndangeredValues, parseSpecies, parseWaterbodyId } from './waterFacts';

test('counts arrive as numbers or as texts, some under a second name', () => {
  expect([null, undefined, '', 'none', '7', ' 12 or so', '3.9', 4, Number.NaN].map(parseCount)).toEqual([
    0, 0, 0, 0, 7, 12, 3, 4, 0,
  ]);

  const counts = { hazard: 2, shop: 0, retail: '5', access: 4, dam: 1 };
  expect(getTopPoiCounts(counts).map(({ key, count }) => [key, count])).toEqual([
    ['access', 4],
    ['shop', 5],
    ['hazard', 2],
  ]);
  expect(calculateTotalPoiCount(counts)).toBe(12);
  // The text "0" stands for a count: the total and the list of all places take it, the overview looks on.
  const shopIsZero = { shop: '0', retail: 5 };
  const shop = accessRows.find(({ key }) => key === 'shop')!;
  expect([calculateTotalPoiCount(shopIsZero), countKind(shopIsZero, shop)]).toEqual([0, 0]);
  expect(getTopPoiCounts(shopIsZero)[0]?.count).toBe(5);
});

test('places are grouped by kind, two of which have two ids', () => {
  expect([5, 10, '3', 20, null].map(getPoiKeyFromTypeId)).toEqual([
    'lodging',
    'lodging',
    'access',
    null,
    null,
  ]);
  const groups = groupByKind([5, 99, 10, 2].map((pointOfInterestTypeId) => ({ pointOfInterestTypeId })));
  expect([...groups].map(([key, places]) => [key, places.length])).toEqual([
    ['lodging', 2],
    ['boatRamp', 1],
  ]);
});

test.each([
  ['', 3],
  ['   ', 3],
  ['^boat', 1],
  ['BOAT', 2],
  ['(', 1], // no pattern: a part of the name
  ['Launch (North)', 1],
])('a search for "%s" keeps %i places', (search, count) => {
  const places = [{ name: 'Boat Launch (North)' }, { name: 'Upper Boat Ramp' }, { name: null }];
  expect(filterPlaces(places, search)).toHaveLength(count);
});

test('a place lies where its point is, or else where it was tapped or listed', () => {
  const at = (geometry: string) => getPoiCoordinates({ geometry }, ['-111.5', '45.5']);
  expect(at('{"type":"Point","coordinates":[-111,45]}')).toEqual([-111, 45]);
  expect(at('{"type":"Point","coordinates":[-111,45,1500]}')).toEqual([-111.5, 45.5]);
  expect(at('nonsense')).toEqual([-111.5, 45.5]);
  expect([calculateDistance([0, 0], [0, 0]), calculateDistance([-111, 45], [-80, 45])]).toEqual([
    '0 mi',
    expect.stringMatching(/^1,\d{3}(\.\d{1,2})? mi$/),
  ]);
  expect(calculateDistance([-111, 45], [-111, 46], 'metric')).toMatch(/^111\.\d+ km$/);
});

test('a water that only the map knows has a position and an id where there is one', () => {
  const record = { id: 0, name: 'Pond', states: [], imagesV2: [] };
  expect(toWater({ ...record, geometry: '' }).id).toBeUndefined();
  expect(toWater({ ...record, geometry: '', length: null as never }).length).toBeUndefined(); // a lake, as the server sends it
  const line = '{"type":"LineString","coordinates":[[-112,44],[-110,46]]}';
  expect(positionOf(toWater({ ...record, geometry: line }))).toEqual([-111, 45]);
  expect(positionOf(toWater({ ...record, geometry: 'nonsense' }))).toBeUndefined();
  expect(['12', ' ', 'abc', '0', 7].map(parseWaterbodyId)).toEqual([12, undefined, undefined, 0, 7]);
});

test('texts of a water as the server keeps them', () => {
  expect(parseSpecies('Brook Trout, , Brown Trout ')).toEqual(['Brook Trout', 'Brown Trout']);
  expect(extractEndangeredValues({ endangered: false, endangered_blurb: 'Dams' })).toBeNull();
  expect(extractTextFromHtml(' <p>Fish &amp; chips</p> ')).toBe('Fish & chips');
  // Tags go first, so that those written with entities stay to be read.
  expect(extractTextFromHtml('one<br>two &lt;b&gt; 1 < 2')).toBe('onetwo <b> 1 < 2');
});

test('who offers something for a water, and how they are reached', () => {
  const groups = groupResources([{ type: 'SHOP' }, { type: 'REGULATION' }, null, {}, { type: 'SHOP' }]);
  expect(groups.map(({ type, resources }) => [type, resources.length])).toEqual([
    ['SHOP', 2],
    ['OTHER', 1],
  ]);
  expect(phoneNumbers('406-555-0110, 406-555-0111')).toEqual(['406-555-0110', '406-555-0111']);
  expect(descriptionOf({ description: 'No Description' })).toBeUndefined();
  expect(descriptionOf({ description: 'a.example', url: 'a.example' })).toBeUndefined();
  expect(['https://www.a.example/b?c=1', 'http://b.example', '/path'].map(hostOf)).toEqual([
    'a.example',
    'b.example',
    '/path',
  ]);
  expect(['+1 (406) 555-0142', '555-0142', '406555014299', ''].map(formatPhoneNumber)).toEqual([
    '(406) 555-0142',
    '555-0142',
    '(406) 555-0142',
    '',
  ]);
});

test('ads come up by their priority', () => {
  const ads = [{ priority: 1 }, { priority: 2 }, { priority: 4 }];
  const pick = (share: number) => selectWeightedAd(ads, () => share)?.priority;
  // 4, 2 and 1 of 7 chances
  expect([0, 0.57, 0.58, 0.85, 0.86, 0.999].map(pick)).toEqual([1, 1, 2, 2, 4, 4]);
  expect([selectWeightedAd([]), selectWeightedAd([{}])]).toEqual([null, {}]);
});

test('species are found by their names or parts of them', () => {
  const match = createSpeciesMatcher([
    { id: 1, nameCommon: 'Brook Trout' },
    { id: 2, nameCommon: 'Brown  Trout', nameScientific: 'Salmo trutta', thumbnailUrl: 'a.png' },
  ]);
  expect(match(['trout', 'brown  trout', 'Brook Trout', 'pike']).map(({ name }) => name)).toEqual([
    'Brook Trout',
    'Brown  Trout',
  ]);
  expect(match(['brown'])[0]).toMatchObject({
    image: expect.stringMatching(/\/library\/species\/medium-res\/brown-trout\.png$/),
    thumbnailUrl: 'a.png',
  });
});
