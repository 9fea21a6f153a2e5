import { bisector, extent } from 'd3-array';
import { scaleLinear, scaleLog, scaleTime } from 'd3-scale';

export interface ChartPoint {
  date: Date;
  /** In the unit that is shown. */
  value: number;
}

/** Two positions on the screen. For values the lower end comes first, which is the larger y. */
type Range = readonly [from: number, to: number];

export type ScaleType = 'linear' | 'log';

/** From exactly one value to exactly another. When both are the same, everything lies in the middle. */
export const linearScale = (domain: readonly [number, number], range: Range) => scaleLinear(domain, range);

/** From the first of the dates to the last. */
export const timeScale = (dates: readonly Date[], range: Range) => {
  const [first = new Date(), last = first] = extent(dates);
  return scaleTime([first, last], range);
};

interface ValueOptions {
  /** Left free at either end, as a share of the values' spread. */
  padding?: number;
  type?: ScaleType;
}

/** Covers all the values. A logarithmic one has no place for 0 and below: they lie on its lower end. */
export const valueScale = (
  values: readonly number[],
  range: Range,
  { padding = 0, type = 'linear' }: ValueOptions = {},
) => {
  const known = values.filter((value) => Number.isFinite(value));
  const [least, most] = type === 'log' ? extent(known.filter((value) => value > 0)) : [];
  if (least !== undefined && most !== undefined) {
    const factor = least === most ? 2 : (most / least) ** padding;
    return scaleLog([least / factor, most * factor], range).clamp(true);
  }
  const [low = 0, high = low] = extent(known);
  // Values that are all alike lie in the middle of round ones.
  const air = (high - low) * padding || Math.max(Math.abs(low) / 10, 1);
  return scaleLinear([low - air, high + air], range);
};

export type TimeScale = ReturnType<typeof timeScale>;
export type ValueScale = ReturnType<typeof valueScale>;

/** About `count` round values. Those of a logarithmic scale crowd together, so they are thinned. */
export const ticksOf = (scale: ValueScale, count: number) => {
  const [from = 0, to = 0] = scale.range();
  const leastGap = Math.abs(to - from) / (count * 2);
  const ticks: { value: number; yOffset: number }[] = [];
  const round = scale.ticks(count);
  for (const value of round.length > 1 ? round : scaleLinear(scale.domain(), [0, 1]).ticks(count)) {
    const yOffset = scale(value);
    const before = ticks.at(-1);
    if (!before || Math.abs(before.yOffset - yOffset) >= leastGap) ticks.push({ value, yOffset });
  }
  return ticks;
};

const byItself = bisector((position: number) => position);

/** In a list that only rises; of two that are equally near, the earlier. -1 in an empty one. */
export const nearestIndex = (positions: readonly number[], target: number) => {
  const after = Math.min(byItself.left(positions, target), positions.length - 1);
  return after > 0 && target - positions[after - 1]! <= positions[after]! - target ? after - 1 : after;
};

/** Of points in the order of their times. */
export const nearestPoint = <Point extends { date: Date }>(points: readonly Point[], date: Date) =>
  points[
    nearestIndex(
      points.map((point) => point.date.getTime()),
      date.getTime(),
    )
  ];
