import { scaleLinear } from 'd3-scale';
import { area, curveMonotoneX, line } from 'd3-shape';
import { addDays } from 'date-fns/addDays';
import { startOfDay } from 'date-fns/startOfDay';

export interface ChartPoint {
  time: Date;
  value: number;
}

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
  const start = startOfDay(data[0]!.time);
  const end = addDays(start, 1);
  const values = data.map(({ value }) => value);
  const [lowest, highest] = [Math.min(...values), Math.max(...values)];
  const floor = height - LABELS;

  const x = scaleLinear([start.getTime(), end.getTime()], [1, width - 1]);
  const y = scaleLinear(
    [min ?? lowest - (highest - lowest) / 4, max ?? highest],
    [floor * 0.85, height * 0.1],
  );
  const xOf = ({ time }: ChartPoint) => x(time.getTime());
  const yOf = ({ value }: ChartPoint) => y(value);

  const hours = Array.from({ length: 25 }, (_, hour) => {
    const time = new Date(start);
    time.setHours(hour);
    const isNamed = hour % 6 === 0 && hour < 24;
    return {
      x: x(time.getTime()),
      bottom: isNamed ? height : height - 10,
      label: isNamed ? `${hour % 12 || 12}${hour < 12 ? 'am' : 'pm'}` : undefined,
    };
  });

  const markAt = (now: Date) => {
    if (now < start || now >= end) return undefined;
    const away = ({ time }: ChartPoint) => Math.abs(time.getTime() - now.getTime());
    const nearest = data.reduce((best, point) => (away(point) < away(best) ? point : best));
    return { x: x(now.getTime()), y: yOf(nearest) };
  };

  return {
    hours,
    markAt,
    line: line<ChartPoint>(xOf, yOf).curve(curveMonotoneX)([...data]) ?? '',
    area: area<ChartPoint>(xOf, floor, yOf).curve(curveMonotoneX)([...data]) ?? '',
  };
};
