import { formatWindSpeed, type UnitSystem } from '@libs/common/format/measures';
import { toFiniteNumber } from '@libs/common/format/numbers';

import type { Catch } from '@/journal/model/catches';
import { oncePerList } from '@/journal/model/catchLists';

import { CARDINAL_DIRECTIONS, type Direction, tally } from './buckets';

/** The edges are miles per hour for everybody; only the texts follow the units. */
const breakdown = [
  { range: '<1', below: 1, remark: ' (Calm)' },
  { range: '1-2', below: 2, remark: ' (Light Air)' },
  { range: '2-6', below: 6 },
  { range: '6-11', below: 11 },
  { range: '11-17', below: 17 },
  { range: '>17', below: Infinity },
];

/** Gives each number in a text such as "2-6" in the user's unit. */
export const inUnit = (mph: string, system: UnitSystem) =>
  mph.replaceAll(/\d+/g, (edge) => formatWindSpeed(Number(edge), system).value);

export const windUnit = (system: UnitSystem) => formatWindSpeed(0, system).unit;

export const getWindSpeedRangeLabel = (key: string, system: UnitSystem) => {
  const known = breakdown.find(({ range }) => range === key);
  return known ? `${inUnit(key, system)}${windUnit(system)}${known.remark ?? ''}` : key;
};

const rowOf = ({ windSpeed }: Catch) => {
  const mph = toFiniteNumber(windSpeed);
  return mph === null ? -1 : breakdown.findIndex(({ below }) => mph < below);
};

const barOf = ({ windSpeed }: Catch) => {
  const mph = toFiniteNumber(windSpeed);
  return mph === null ? undefined : Math.max(Math.floor(mph / 2), 0);
};

/** The chart ends at 30 mph; the breakdown has no end. */
export const extractWindSpeedData = oncePerList((catches) => ({
  chartData: tally(catches, 15, barOf).map((value, bar) => ({ range: `${2 * bar}-${2 * bar + 2}`, value })),
  breakdownData: tally(catches, breakdown.length, rowOf).map((value, row) => ({
    range: breakdown[row]!.range,
    value,
  })),
}));

export const filterCatchesForWindSpeedRange = (catches: readonly Catch[], key: string) =>
  catches.filter((fish) => breakdown[rowOf(fish)]?.range === key);

const SIXTEEN_POINTS = 'N NNE NE ENE E ESE SE SSE S SSW SW WSW W WNW NW NNW'.split(' ');
const NAMES = 'North Northeast East Southeast South Southwest West Northwest'.split(' ');

/** A point between two of the eight counts for its neighbour counter-clockwise. */
const pointOf = ({ windDirection }: Catch) => Math.floor(SIXTEEN_POINTS.indexOf(windDirection ?? '') / 2);

export const getDirectionLabel = (key: string) => NAMES[CARDINAL_DIRECTIONS.indexOf(key as Direction)] ?? key;

export const extractWindDirectionData = oncePerList((catches) =>
  tally(catches, 8, pointOf).map((value, point) => ({
    direction: CARDINAL_DIRECTIONS[point]!,
    label: NAMES[point]!,
    value,
  })),
);

export const filterCatchesForWindDirection = (catches: readonly Catch[], key: string) =>
  catches.filter((fish) => CARDINAL_DIRECTIONS[pointOf(fish)] === key);
