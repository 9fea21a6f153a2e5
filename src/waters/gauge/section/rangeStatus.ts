import type { IdealRange } from '@libs/ui/charts';

import { formatReading, type GaugeMetric, gaugeMetrics, type Reading, type Units } from './gaugeMetrics';

export type RangeStatus = 'none' | 'below' | 'above' | 'good';
type Value = number | null | undefined;

/** Both bounds count as inside. */
export const getFlowRangeStatus = (value: Value, low: Value, high: Value): RangeStatus => {
  if (typeof value !== 'number' || typeof low !== 'number' || typeof high !== 'number') return 'none';
  if (value < low) return 'below';
  return value > high ? 'above' : 'good';
};

/** The colour alone says nothing to a screen reader. */
export const spokenStatus: Record<RangeStatus, string> = {
  none: '',
  good: ', ideal',
  below: ', below ideal',
  above: ', above ideal',
};

const colors = { good: '#03C674', above: '#00AFCE', below: '#FF4544', none: undefined };

export const getStatusColor = (status: RangeStatus) => colors[status];

/** A stored ideal range in the user's units, lowest first: it may have been typed the other way round. */
export const shownRange = (metric: GaugeMetric, ideal: IdealRange | undefined, units: Units): IdealRange => {
  const [one, other] = units.formatCanonicalIdealRange(
    gaugeMetrics[metric].idealKind,
    ideal?.[0],
    ideal?.[1],
  );
  return one !== null && one > other ? [other, one] : [one, other];
};

/** Of a reading as the gauge reports it, against a range as it is stored. */
export const statusOfReading = (
  metric: GaugeMetric,
  reading: Reading | null | undefined,
  ideal: IdealRange | undefined,
  units: Units,
) => getFlowRangeStatus(formatReading(metric, reading, units).raw, ...shownRange(metric, ideal, units));
