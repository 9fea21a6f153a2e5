import { lastUpdateOf, type Readings } from './gaugeMetrics';

export const TIME_RANGES = [
  { label: 'Last 7 days', days: 7 },
  { label: 'Last 30 days', days: 30 },
  { label: 'Last 90 days', days: 90 },
  { label: 'Last 6 months', days: 180 },
  { label: 'Last year', days: 365 },
  { label: 'Last 5 years', days: 1825 },
] as const;

const SILENT_MS = 30 * 86_400_000;

/** A gauge that has been silent for a month has nothing to show for the last week. */
export const firstRangeIndex = (readings: Readings | null | undefined) =>
  Date.now() - (lastUpdateOf(readings) ?? -Infinity) > SILENT_MS ? TIME_RANGES.length - 1 : 0;

export const SCALES = [
  { key: 'linear', label: 'Linear' },
  { key: 'log', label: 'Logarithmic' },
] as const;

/** In the order in which they are drawn. */
export const AVERAGES = [
  { key: 'mean', label: 'Mean' },
  { key: 'max', label: 'Max (P100)' },
  { key: 'p95', label: 'P95' },
  { key: 'p90', label: 'P90' },
  { key: 'p80', label: 'P80' },
  { key: 'p75', label: 'P75' },
  { key: 'p50', label: 'Median (P50)' },
  { key: 'p25', label: 'P25' },
  { key: 'p20', label: 'P20' },
  { key: 'p10', label: 'P10' },
  { key: 'p05', label: 'P05' },
  { key: 'min', label: 'Min (P0)' },
] as const;

export type AverageKey = (typeof AVERAGES)[number]['key'];

export const averagesSummary = (chosen: readonly AverageKey[]) =>
  chosen.length > 1
    ? `${chosen.length} selected`
    : (AVERAGES.find(({ key }) => key === chosen[0])?.label ?? 'None');
