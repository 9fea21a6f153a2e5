import { areaPath, type ChartPoint, linearScale, linePath, nearestPoint, timeScale } from '@libs/ui/charts';
import { addDays } from 'date-fns/addDays';
import { startOfDay } from 'date-fns/startOfDay';

import type { Forecast, WeatherForecastHour } from './forecastHours';

/** Today, with the midnights at both ends. */
const isToday = (date: Date, now: Date) =>
  [0, 60_000].some((earlier) => new Date(date.getTime() - earlier).toDateString() === now.toDateString());

/** One value of today's hours, in the order of time. */
export const daySeries = (
  forecast: Forecast,
  field: keyof NonNullable<WeatherForecastHour['values']>,
  now: Date,
): ChartPoint[] =>
  (forecast ?? [])
    .flatMap(({ time, values }) => {
      const [date, value] = [new Date(time), values?.[field]];
      return typeof value === 'number' && isToday(date, now) ? [{ date, value }] : [];
    })
    .toSorted((a, b) => a.date.getTime() - b.date.getTime());

/** Under the curve, for the hours. */
const LABELS = 13;

interface Frame {
  width: number;
  height: number;
  min?: number;
  max?: number;
}

/** Where the pieces of a chart lie that spans the local day of its first point. */
export const layOutDayChart = (data: readonly ChartPoint[], { width, height, min, max }: Frame) => {
  const start = startOfDay(data[0]!.date);
  const end = addDays(start, 1);
  const values = data.map(({ value }) => value);
  const [lowest, highest] = [Math.min(...values), Math.max(...values)];
  const floor = height - LABELS;

  const x = timeScale([start, end], [1, width - 1]);
  const y = linearScale(
    [min ?? lowest - (highest - lowest) / 4, max ?? highest],
    [floor * 0.85, height * 0.1],
  );

  const hours = Array.from({ length: 25 }, (_, hour) => {
    const time = new Date(start);
    time.setHours(hour);
    const isNamed = hour % 6 === 0 && hour < 24;
    return {
      x: x(time),
      bottom: isNamed ? height : height - 10,
      label: isNamed ? `${hour % 12 || 12}${hour < 12 ? 'am' : 'pm'}` : undefined,
    };
  });

  const markAt = (now: Date) => {
    if (now < start || now >= end) return undefined;
    return { x: x(now), y: y(nearestPoint(data, now)!.value) };
  };

  return {
    hours,
    markAt,
    line: linePath(data, { x, y }),
    area: areaPath(data, { x, y }, floor),
  };
};
