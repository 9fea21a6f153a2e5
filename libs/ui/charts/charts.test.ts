import { linePath } from './paths';
import { nearestIndex, ticksOf, timeScale, valueScale } from './scales';
import { downsampleByBucket, getBucketMsForDays } from './thinning';
import { timeAxis, yLabels } from './waterConditions/axes';

const hourly = (values: number[]) =>
  values.map((value, hour) => ({ date: new Date(2026, 5, 1, hour), value }));

test.each([
  ['linear', []],
  ['linear', [5, 5]],
  ['linear', [1, Number.NaN, 3]],
  ['log', [0, 0]],
  ['log', [7]],
  ['log', [0, 12, 13]],
  ['log', [-3, 0.5, 40_000]],
] as const)('a %s scale has a place and ticks for %o', (type, values) => {
  const scale = valueScale(values, [200, 0], { padding: 0.1, type });
  for (const value of values.filter((each) => !Number.isNaN(each))) {
    expect(scale(value)).toBeGreaterThanOrEqual(0);
    expect(scale(value)).toBeLessThanOrEqual(200);
  }
  expect(ticksOf(scale, 6).length).toBeGreaterThan(1);
  expect(ticksOf(scale, 6).length).toBeLessThan(13);
});

test('a line has a gap where a value is no number', () => {
  const points = hourly([1, 2, Number.NaN, 3, 4]);
  const path = linePath(points, { x: (date) => date.getHours(), y: (value) => value });
  expect(path).toBe('M0,1L1,2M3,3L4,4');
});

test('the nearest position is the earlier of two that are equally near', () => {
  expect([-5, 5, 6, 99].map((x) => nearestIndex([0, 10, 20], x))).toEqual([0, 0, 1, 2]);
  expect(nearestIndex([], 1)).toBe(-1);
});

test('thinning five years keeps the flood and the latest reading', () => {
  const points = hourly(Array.from({ length: 40_000 }, (_, hour) => (hour === 12_345 ? 9000 : hour % 7)));
  const thin = downsampleByBucket(points, getBucketMsForDays(1825));
  expect(thin.length).toBeLessThan(810);
  expect(thin).toContain(points[12_345]);
  expect(thin.at(-1)).toBe(points.at(-1));
});

test.each([
  [[0, 0.5, 1], '0.0 0.5 1.0'],
  [[0.2, 0.3], '0.2 0.3'],
  [[0, 2000, 12_600], '0 2.0k 13k'],
  [[1080, 1100, 1120], '1080 1100 1120'],
  [[9950, 10_000, 10_050], '9950 10000 10050'],
  [[11_900, 12_000, 12_100], '11.9k 12.0k 12.1k'],
  [[100_000, 100_500], '100.0k 100.5k'],
  [[125_300, 125_350], '125.30k 125.35k'],
  [[90, 100, 1000, 2000, 10_000], '90 100 1.0k 2.0k 10k'],
])('ticks at %o read %s', (values, labels) => {
  expect(yLabels(values).join(' ')).toBe(labels);
});

test('a week has lines at midnight and noon, and no labels that touch; a year has six months', () => {
  const week = timeAxis(timeScale([new Date(2026, 5, 1, 9), new Date(2026, 5, 8, 9)], [0, 336]), 7);
  expect(week.lines.map(({ extend }) => (extend ? '|' : '.')).join('')).toBe('.|.|.|.|.|.|.|');
  expect(week.labels.map(({ text }) => text).join(' ')).toBe('Mon Wed Thu Fri Sat Sun Mon');
  const year = timeAxis(timeScale([new Date(2025, 0, 10), new Date(2026, 0, 10)], [0, 336]), 365);
  expect(year.labels.map(({ text }) => text).join(' ')).toBe('Jan Mar May Jul Sep Nov');
});
