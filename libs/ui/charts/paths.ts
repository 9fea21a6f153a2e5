import { area, curveMonotoneX, line } from 'd3-shape';

import type { ChartPoint } from './scales';

interface Scales {
  x: (date: Date) => number;
  y: (value: number) => number;
}

/** Finer than any screen shows, and it keeps the text of a long path short. */
const DECIMALS = 2;

const accessors = ({ x, y }: Scales) => ({
  xOf: ({ date }: ChartPoint) => x(date),
  yOf: ({ value }: ChartPoint) => y(value),
  isKnown: ({ value }: ChartPoint) => Number.isFinite(value) && Number.isFinite(y(value)),
});

/** A smooth curve that never overshoots between two points, with a gap where a value is no number. */
export const linePath = (points: readonly ChartPoint[], scales: Scales) => {
  const { xOf, yOf, isKnown } = accessors(scales);
  return line(xOf, yOf).defined(isKnown).curve(curveMonotoneX).digits(DECIMALS)(points) ?? '';
};

/** The same curve, closed along the height `floor`. */
export const areaPath = (points: readonly ChartPoint[], scales: Scales, floor: number) => {
  const { xOf, yOf, isKnown } = accessors(scales);
  return area(xOf, floor, yOf).defined(isKnown).curve(curveMonotoneX).digits(DECIMALS)(points) ?? '';
};
