import type { IdealRange } from '@libs/ui/charts';

import { formatAmount, type GaugeMetric, gaugeMetrics, type Units } from './gaugeMetrics';

export type RangeStatus = 'none' | 'below' | 'above' | 'good';
type Value = number | null | undefined;

/** Both bounds count as inside. */
export const getFlowRangeStatus = (value: Value, low: Value, high: Value): RangeStatus => {
  if (typeof value !== 'number' || typeof low !== 'number' || typeof high !== 'number') return 'none';
  if (value < low) return 'below';
  return value > high ? 'above' : 'good';
};

const colors = { good: '#03C674', above: '#00AFCE', below: '#FF4544', none: undefined };

export const getStatusColor = (status: RangeStatus) => colors[status];

/** A stored ideal range in the user's units. */
export const shownRange = (metric: GaugeMetric, ideal: IdealRange | undefined, units: Units): IdealRange =>
  units.formatCanonicalIdealRange(gaugeMetrics[metric].idealKind, ideal?.[0], ideal?.[1]);

/** Of an amount as the gauge reports it, against a range as it is stored. */
export const statusOfAmount = (
  metric: GaugeMetric,
  amount: unknown,
  ideal: IdealRange | undefined,
  units: Units,
) => getFlowRangeStatus(formatAmount(metric, amount, units).raw, ...shownRange(metric, ideal, units));
