import { anyDateOf, momentOf, timeOf } from '@/journal/model/catchDates';
import type { Catch } from '@/journal/model/catches';
import { oncePerList } from '@/journal/model/catchLists';
import { TIME_RANGES, type TimeRangeKey } from '@/journal/model/conditionsPalette';

import { tally } from './buckets';

/** A leap year, so that February has its 29th. */
const ANY_YEAR = 2024;

/** January is 1. */
export const monthName = (month: number, length: 'long' | 'short' | 'narrow' = 'long') =>
  new Date(ANY_YEAR, month - 1).toLocaleDateString(undefined, { month: length });

/** All years together. */
export const extractCatchesByMonth = oncePerList((catches) =>
  tally(catches, 12, (fish) => momentOf(fish)?.getMonth()).map((value, index) => ({
    month: index + 1,
    value,
  })),
);

export const extractMonth = oncePerList((all, month: number) => {
  const catches = all.filter((fish) => anyDateOf(fish)?.getMonth() === month - 1).toReversed();
  const days = new Date(ANY_YEAR, month, 0).getDate();
  const weeks = tally(catches, 5, (fish) => Math.ceil(anyDateOf(fish)!.getDate() / 7) - 1).map(
    (value, week) => ({
      value,
      label: `Week ${week + 1}`,
      days: `${7 * week + 1}-${Math.min(7 * (week + 1), days)}`,
    }),
  );
  return { catches, weeks };
});

const hourOf = (fish: Catch) => timeOf(fish)?.getHours();

export const formatHour = (hour: number) => `${hour % 12 || 12}${hour < 12 ? 'am' : 'pm'}`;
export const formatHourRange = (hour: number) => `${formatHour(hour)}-${formatHour((hour + 2) % 24)}`;

const isHourInRange = (hour: number, start: number, end: number) =>
  start < end ? hour >= start && hour < end : hour >= start || hour < end;

const ranges = Object.entries(TIME_RANGES).map(([key, range]) => ({ ...range, key: key as TimeRangeKey }));

export const getMostProductiveTimeRange = (hour: number) =>
  ranges.find(({ start, end }) => isHourInRange(hour, start, end))!;

const byHour = oncePerList((catches) => tally(catches, 24, hourOf));

/** Twelve blocks of two hours. */
export const extractCatchesByTimeOfDay = (catches: readonly Catch[]) => {
  const hours = byHour(catches);
  return Array.from({ length: 12 }, (_, block) => ({
    hour: 2 * block,
    value: hours[2 * block]! + hours[2 * block + 1]!,
  }));
};

export const extractHourlyCatchesForRange = (catches: readonly Catch[], start: number, end: number) =>
  Array.from({ length: (end - start + 24) % 24 || 24 }, (_, step) => (start + step) % 24).map((hour) => ({
    hour,
    value: byHour(catches)[hour]!,
  }));

export const calculateTimeRanges = (catches: readonly Catch[]) =>
  ranges.map((range) => ({
    ...range,
    value: byHour(catches).reduce(
      (sum, count, hour) => sum + (isHourInRange(hour, range.start, range.end) ? count : 0),
      0,
    ),
  }));

/** The latest first. */
export const filterCatchesForTimeRange = oncePerList((catches, start: number, end: number) =>
  catches
    .filter((fish) => isHourInRange(hourOf(fish) ?? Number.NaN, start, end))
    .toSorted((a, b) => timeOf(b)!.getTime() - timeOf(a)!.getTime()),
);
