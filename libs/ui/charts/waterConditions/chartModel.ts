import type { ChartPoint } from '../scales';

/** What is usual for the season, by one measure: its mean, its maximum, a percentile. */
export interface AveragesSeries {
  key: string;
  label: string;
  data: readonly ChartPoint[];
}

export type IdealRange = readonly [low: number | null | undefined, high: number | null | undefined];

export const offsets = { top: 16, right: 32, bottom: 28, left: 0 };

export const chartColors = { ideal: '#03C674', outside: '#FF7264', averages: '#F5A623' };

/** How long the touched point stays to be read once the finger is gone. */
export const SCRUB_LINGERS_MS = 1000;

export const styleForSeries = (key: string) => {
  if (key === 'mean') return { opacity: 1 };
  return key === 'min' || key === 'max'
    ? { strokeDasharray: '6,4', opacity: 0.7 }
    : { strokeDasharray: '2,3', opacity: 0.6 };
};
