import { clamp, toFiniteNumber } from '@libs/common/format/numbers';

import type { Catch } from '@/journal/model/catches';
import { oncePerList } from '@/journal/model/catchLists';
import {
  AIR_PRESSURE_RANGES,
  CLOUD_COVER_FORECASTS,
  CLOUD_COVER_GRADIENT,
  type CloudCoverKey,
  MOON_PHASES,
  type PressureTrendKey,
} from '@/journal/model/conditionsPalette';

import { tally } from './buckets';

export const roundToNearestHalf = (value: number) => Math.round(value * 2) / 2;

/** In inches of mercury. More is a slip of the finger, or millibars, and would ask for thousands of bars. */
const HIGHEST_PRESSURE = 40;

export const hasPressure = (fish: Catch) => toFiniteNumber(fish.airPressure) !== null;

/** By half inches without gaps, five at least. More than ten are merged into whole inches. */
export const extractCatchesByAirPressure = oncePerList((catches) => {
  const counts = new Map<number, number>();
  const add = (pressure: number, count: number) => counts.set(pressure, (counts.get(pressure) ?? 0) + count);
  for (const { airPressure } of catches) {
    const inHg = toFiniteNumber(airPressure);
    if (inHg !== null && inHg >= 0 && inHg <= HIGHEST_PRESSURE) add(roundToNearestHalf(inHg), 1);
  }
  let low = counts.size > 0 ? Math.min(...counts.keys()) : 29.5;
  let high = counts.size > 0 ? Math.max(...counts.keys()) : 29.5;
  for (let pressure = low; pressure < high; pressure += 0.5) add(pressure, 0);
  while (counts.size < 5) {
    add((low -= 0.5), 0);
    if (counts.size < 5) add((high += 0.5), 0);
  }
  if (counts.size > 10) {
    const halves = [...counts];
    counts.clear();
    for (const [pressure, count] of halves) add(Math.round(pressure), count);
  }
  return [...counts]
    .map(([pressure, value]) => ({ pressure, value }))
    .toSorted((a, b) => a.pressure - b.pressure);
});

export const extractPressureTrends = oncePerList((all) => {
  const catches = all.filter(hasPressure);
  const keys = Object.keys(AIR_PRESSURE_RANGES) as PressureTrendKey[];
  const counts = tally(catches, keys.length, (fish) =>
    keys.indexOf(fish.airPressureTrendStatus as PressureTrendKey),
  );
  return {
    total: catches.length,
    trends: keys.map((key, index) => ({ key, ...AIR_PRESSURE_RANGES[key], value: counts[index]! })),
  };
});

const LAST_CLOUD_BAR = CLOUD_COVER_GRADIENT.length - 1;

/** By the nearest eighth of the sky; halfway between two counts for the clearer. */
export const extractCatchesByCloudCover = oncePerList((catches) =>
  tally(catches, LAST_CLOUD_BAR + 1, ({ cloudCover }) => {
    const percent = toFiniteNumber(cloudCover);
    if (percent === null) return undefined;
    return clamp(Math.ceil(percent / (100 / LAST_CLOUD_BAR) - 0.5), 0, LAST_CLOUD_BAR);
  }).map((value) => ({ value })),
);

export const forecastOf = ({ cloudCover }: Catch): CloudCoverKey | undefined => {
  const percent = toFiniteNumber(cloudCover);
  if (percent === null) return undefined;
  if (percent <= 25) return 'sunny';
  return percent <= 75 ? 'partlyCloudy' : 'overcast';
};

export const extractCloudForecasts = oncePerList((catches) => {
  const keys = Object.keys(CLOUD_COVER_FORECASTS) as CloudCoverKey[];
  const counts = tally(catches, keys.length, (fish) => keys.indexOf(forecastOf(fish)!));
  return keys.map((key, index) => ({ key, ...CLOUD_COVER_FORECASTS[key], value: counts[index]! }));
});

export const plainPhase = (phase?: string | null) => phase?.trim().toLowerCase() ?? '';

export const extractMoonPhaseData = oncePerList((catches) => {
  const phases = Object.values(MOON_PHASES);
  const names = phases.map(({ label }) => plainPhase(label));
  const counts = tally(catches, phases.length, (fish) => names.indexOf(plainPhase(fish.moonPhase)));
  return phases.map((phase, index) => ({ ...phase, value: counts[index]! }));
});
