import { formatDateAs } from '@libs/common/format/dates';
import { prettyNumber } from '@libs/common/format/numbers';

import type { ChartPoint } from '../scales';

const DAY_MS = 86_400_000;
/** Of all that the history spans: less is no movement. */
const NOTICEABLE = 0.05;

const extremes = (points: readonly ChartPoint[]) => {
  const values = points.map(({ value }) => value);
  return [Math.min(...values), Math.max(...values)] as const;
};

/** What the eye takes from a chart: between what it lies, where it goes, and what comes. */
export const describeChart = (history: readonly ChartPoint[], forecast: readonly ChartPoint[]) => {
  const last = history.at(-1);
  if (!last) return '';
  const [lowest, highest] = extremes(history);
  const dayBefore =
    history.filter(({ date }) => last.date.getTime() - date.getTime() >= DAY_MS).at(-1) ?? history[0]!;
  const change = last.value - dayBefore.value;
  const isSteady = Math.abs(change) <= (highest - lowest) * NOTICEABLE;
  const course = isSteady ? 'Steady' : change > 0 ? 'Rising' : 'Falling';
  const texts = [`Lowest ${prettyNumber(lowest)}, highest ${prettyNumber(highest)}`, course];
  const next = forecast.find(({ date }) => date.getTime() - last.date.getTime() >= DAY_MS) ?? forecast.at(-1);
  if (next) texts.push(`Forecast for ${formatDateAs(next.date, 'EEEE')}: ${prettyNumber(next.value)}`);
  return texts.map((text) => `. ${text}`).join('');
};
