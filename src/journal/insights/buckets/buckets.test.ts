import { expect, test } from 'vitest';

import { axisTopOf } from '@/journal/insights/charts/InsightBarChart';
import { slicesOf } from '@/journal/insights/charts/shareCharts';
import { getBreakdownValues } from '@/journal/insights/contract/getBreakdownValues';
import type { Catch } from '@/journal/model/catches';

import { bestOf, type Bucket, totalOf } from './buckets';
import { extractSpeciesData, filterCatchesForSpecies } from './names';
import {
  extractCatchesByAirPressure,
  extractCatchesByCloudCover,
  extractCloudForecasts,
  extractMoonPhaseData,
} from './sky';
import {
  calculateTimeRanges,
  extractCatchesByMonth,
  extractHourlyCatchesForRange,
  extractMonth,
} from './times';
import {
  extractFlowTrends,
  extractGaugeBuckets,
  extractWaterTempData,
  FLOW_AMOUNT,
  GAGE_HEIGHT,
} from './water';
import { extractWindDirectionData, extractWindSpeedData, getWindSpeedRangeLabel } from './wind';

const withEach = (field: keyof Catch, values: unknown[], rest?: Partial<Catch>) =>
  values.map((value, index): Catch => ({ uuid: String(index), [field]: value, ...rest }));
const counts = (buckets: readonly Bucket[]) => buckets.map(({ value }) => value).join('');

test('months add up over the years, in whatever form a date is kept', () => {
  const march = [new Date(2022, 2, 15), +new Date(2024, 2, 20), String(+new Date(2023, 2, 1)), '2024-03-01'];
  const catches = withEach('dateObject', [...march, new Date(2024, 1, 29).toISOString(), null, 'soon']);
  expect(counts(extractCatchesByMonth(catches))).toBe('014000000000');
  expect(extractCatchesByMonth(catches)).toBe(extractCatchesByMonth(catches));
  expect(counts(extractMonth(catches, 3).weeks)).toBe('20200');
  expect(bestOf(extractMonth(catches, 3).weeks)?.days).toBe('1-7');
  expect(bestOf(extractMonth(catches, 2).weeks)?.days).toBe('29-29');
});

test('the night runs over midnight', () => {
  const catches = withEach(
    'dateObject',
    [2, 3, 4, 10, 16, 22, 23].map((hour) => +new Date(2024, 5, 1, hour, 59)),
  );
  expect(counts(calculateTimeRanges(catches))).toBe('1114');
  expect(counts(extractHourlyCatchesForRange(catches, 22, 4))).toBe('110011');
});

test('wind', () => {
  const speeds = extractWindSpeedData(withEach('windSpeed', [0, 0.99, 1, '2', 17, 29.99, 30, null]));
  expect(counts(speeds.chartData)).toBe('310000001000001');
  expect(counts(speeds.breakdownData)).toBe('211003');
  expect(['<1', '11-17'].map((key) => getWindSpeedRangeLabel(key, 'metric'))).toEqual([
    '<2km/h (Calm)',
    '18-27km/h',
  ]);
  expect(
    counts(extractWindDirectionData(withEach('windDirection', ['N', 'NNE', 'NNW', 'nne', '', null]))),
  ).toBe('20000001');
});

test.each([
  [[], '28 28.5 29 30 30.5', '00000'],
  [[29.9], '29 29.5 30 30.5 31', '00100'],
  [[29, 31, 1013, 101_325], '29 29.5 30 30.5 31', '10001'],
  [[28, 28.5, 29, 33], '28 29 30 31 32 33', '120001'],
])('the pressures %j', (pressures, centres, expected) => {
  const buckets = extractCatchesByAirPressure(withEach('airPressure', pressures));
  expect([buckets.map(({ pressure }) => pressure).join(' '), counts(buckets)]).toEqual([centres, expected]);
});

test('clouds and moon', () => {
  const catches = withEach('cloudCover', [-5, 6.25, 6.26, 25, 75, 93.75, 150, null]);
  expect(counts(extractCatchesByCloudCover(catches))).toBe('211000111');
  expect(counts(extractCloudForecasts(catches))).toBe('412');
  const phases = extractMoonPhaseData(withEach('moonPhase', ['New Moon', ' FIRST quarter ', 'Blue Moon']));
  expect([counts(phases), bestOf(phases)?.label]).toEqual(['10000010', 'First Quarter']);
});

test('a water temperature counts by the unit that it was entered in', () => {
  expect(counts(extractWaterTempData(withEach('waterTemperature', [0, 37.4, 37.5, 95, null])))).toBe(
    '2100000001',
  );
  expect(
    bestOf(extractWaterTempData(withEach('waterTemperature', [12], { waterTemperatureUnit: '°C' })))?.degrees,
  ).toBe(55);
});

test('a species counts by its entered name, and is listed by its estimated one too', () => {
  const catches = withEach('species', ['', 'brown trout', 'BROWN TROUT'], {
    estimatedSpecies: 'Rainbow Trout',
  });
  expect(extractSpeciesData(catches)).toEqual([
    { label: 'Brown Trout', value: 2 },
    { label: 'Rainbow Trout', value: 1 },
  ]);
  expect(filterCatchesForSpecies(catches, 'Rainbow Trout')).toHaveLength(3);
});

test.each([
  [GAGE_HEIGHT, [3.4, 5, 5.1, 6.8], 'ft', '4.8-5.2', '1000200001'],
  [GAGE_HEIGHT, [3.4, 5, 5.1, 6.8], 'm', '1.4-1.6', '1020010000'],
  [GAGE_HEIGHT, [0.5, 10.5, 10.5], 'ft', '9-10.5', '1000000002'],
  [FLOW_AMOUNT, [120, 135, 410], 'CFS', '100-150', '200000100'],
])('gauge buckets %#', (measure, values, unit, best, expected) => {
  const buckets = extractGaugeBuckets(withEach(measure.field, values), measure, unit);
  expect([bestOf(buckets)?.range, counts(buckets)]).toEqual([best, expected]);
});

test('every flow is in exactly one bucket, whatever their width', () => {
  for (const span of [451, 452, 1000, 6399]) {
    const flows = Array.from({ length: 2001 }, (_, step) => 133 + (span * step) / 2000);
    expect(totalOf(extractGaugeBuckets(withEach('flowAmount', flows), FLOW_AMOUNT))).toBe(2001);
  }
});

test('a trend is that of the last four readings', () => {
  const heights = [
    [9, 2, 0, 0, 2.06],
    [2, 0, 0, 2.049],
    [2, 0, 0, 1.9],
    [1, 2, 3],
    [null, 1, 2, 3],
  ];
  const histories = heights.map((each, index) => ({
    photo: String(index),
    flowData: each.map((gageHeight) => ({ gageHeight })),
  }));
  expect(counts(extractFlowTrends(withEach('gageHeight', [1, 1, 1, 1, 1, 1]), GAGE_HEIGHT, histories))).toBe(
    '141',
  );
});

test('charts have room above the bars, and for every slice', () => {
  expect([0, 3, 4, 10].map(axisTopOf)).toEqual([4, 4, 8, 12]);
  const slices = slicesOf(Array.from({ length: 150 }, () => ({ value: 1 })));
  expect(slices.every(({ start, end }) => start < end && end < 2 * Math.PI)).toBe(true);
});

test.each([
  [{ measuredLength: 0, estimatedLengthEye: 12.34 }, 'imperial', '12.3 in'],
  [{ measuredLength: 15, weight: 0, estimatedWeight: 20 }, 'imperial', '15.0 in / 1 lb 4 oz'],
  [{ weight: 40 }, 'metric', '1.13 kg'],
] as const)('the size of %j', (fish, system, text) => {
  expect(getBreakdownValues({ uuid: 'a', ...fish }, system).lengthAndWidth).toBe(text);
});
