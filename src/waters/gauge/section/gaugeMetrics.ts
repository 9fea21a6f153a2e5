import { toFiniteNumber } from '@libs/common/format/numbers';
import type { useUnits } from '@libs/common/units';

export interface Reading {
  /** Empty when the gauge has none. */
  amount?: string | number | null;
  unit?: string | null;
  lastUpdated?: string | null;
  qualifiers?: readonly (string | null)[] | null;
}

/** What a gauge measures. It reports CFS, feet and °C. */
export const gaugeMetrics = {
  flow: { format: 'formatFlow', normals: 'flow', idealKind: 'flow', least: 0 },
  gageHeight: { format: 'formatElevation', normals: 'depth', idealKind: 'elevation', least: 0 },
  temperature: {
    format: 'formatTemperatureFromCelsius',
    normals: 'temp',
    idealKind: 'temperature',
    least: -Infinity,
  },
} as const;

export type GaugeMetric = keyof typeof gaugeMetrics;
export const gaugeMetricKeys = Object.keys(gaugeMetrics) as GaugeMetric[];

export type Readings = Partial<Record<GaugeMetric, Reading | null>>;
export type Units = ReturnType<typeof useUnits>;

/** In the user's units. An empty amount is no value, not 0. */
export const formatAmount = (metric: GaugeMetric, amount: unknown, units: Units) =>
  units[gaugeMetrics[metric].format](toFiniteNumber(amount));

export const chipLabel = (metric: GaugeMetric, units: Units) =>
  metric === 'temperature' ? 'Temp' : formatAmount(metric, 0, units).unit;

export const firstMetric = (readings: Readings | null | undefined) =>
  gaugeMetricKeys.find((metric) => toFiniteNumber(readings?.[metric]?.amount) !== null) ?? 'flow';

/** The time of the newest reading. */
export const lastUpdateOf = (readings: Readings | null | undefined) => {
  const times = gaugeMetricKeys
    .map((metric) => Date.parse(readings?.[metric]?.lastUpdated ?? ''))
    .filter((time) => !Number.isNaN(time));
  return times.length > 0 ? Math.max(...times) : undefined;
};

/** "2hr ago", "59m ago". */
export const ageText = (lastUpdated: string | null | undefined, now: Date) => {
  const minutes = Math.max(Math.floor((now.getTime() - Date.parse(lastUpdated ?? '')) / 60_000), 0);
  if (Number.isNaN(minutes)) return '';
  return minutes >= 60 ? `${Math.floor(minutes / 60)}hr ago` : `${minutes}m ago`;
};
