/*
 * Checks filtering, name choices, monthly counts and grouping on five small catches, with a fixed
 * present so that results don't depend on the day of the run.
 */
import { expect, test } from 'vitest';

import { formatCatchDate } from './catchDates';
import type { Catch } from './catches';
import { choicesOf, filterCatches } from './catchFilters';
import { filterImages, withoutGroups } from './catchGroups';
import { countThisMonth } from './catchLists';

const now = new Date(2024, 5, 20, 12);
/**
 * Gives milliseconds as text, in local time. Days below 1 reach back into May: -1 is May 30.
 */
const on = (day: number, hour = 12) => String(+new Date(2024, 5, day, hour));
const catches: Catch[] = [
  {
    uuid: 'a',
    dateObject: on(19, 8),
    bodyOfWaterId: '1',
    river: 'madison river',
    estimatedSpecies: 'brown trout',
  },
  {
    uuid: 'b',
    dateObject: on(12, 13),
    bodyOfWaterId: '1',
    river: 'Madison River',
    species: 'Carp',
    estimatedSpecies: 'Brown Trout',
  },
  { uuid: 'c', dateObject: on(12), bodyOfWaterId: '1', isFavorite: true },
  { uuid: 'd', dateObject: on(-1) },
  { uuid: 'e' },
];
const uuids = (list: readonly Catch[]) => list.map(({ uuid }) => uuid).join('');

// Catch b is 7 days and 23 hours old and passes the week, while c, an hour older, is 8 days old
// and fails. Carp outranks b's estimated species, so only a is a Brown Trout.
test.each([
  [{ species: ['Brown Trout'] }, 'a'],
  [{ waterbodies: ['Madison River'] }, 'ab'],
  [{ timeRange: '7days' }, 'ab'],
  [{ timeRange: '30days' }, 'abcd'],
  [{ timeRange: '' }, 'abcde'],
])('the filter %j', (filters, expected) => {
  expect(
    uuids(filterCatches(catches, { species: [], waterbodies: [], timeRange: 'all', ...filters }, now)),
  ).toBe(expected);
});

// "Gone" is chosen but not among the names, so it isn't offered.
test('each name is offered once, the chosen ones first', () => {
  expect(
    choicesOf(['clark fork', 'Alpine Lake', 'Clark Fork', null, 'Big Hole'], ['Big Hole', 'Gone']),
  ).toEqual([{ 'Big Hole': true }, { 'Alpine Lake': false }, { 'Clark Fork': false }]);
});

// In June, b and c share a day and a water, and a stands alone: three catches, two trips.
test('a trip is a day at one water', () => {
  expect(countThisMonth(catches, now)).toEqual({ tripsCount: 2, catchesCount: 3 });
});

test('stored settings group and narrow the catches, and lose none', () => {
  const days = filterImages(catches.toReversed(), 'date', []);
  expect(days).toMatchObject([
    { title: 'Jun 19, 2024' },
    { title: 'Jun 12, 2024' },
    {},
    { title: 'Undated' },
  ]);
  // The reversed input puts c before b within their shared day, and that order survives the
  // grouping.
  expect(uuids(withoutGroups(days))).toBe('acbde');
  expect(uuids(withoutGroups(filterImages(catches, 'species', ['favorites'])))).toBe('c');
});

test('a date without a time is that day in every zone', () => {
  expect(formatCatchDate('2024-03-05')).toBe('Mar 5, 2024');
});
