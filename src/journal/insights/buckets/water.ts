import { cToF, ftToM } from '@libs/common/format/conversions';
import { clamp, roundTo, toFiniteNumber } from '@libs/common/format/numbers';

import type { Catch } from '@/journal/model/catches';
import { groupBy, oncePerList } from '@/journal/model/catchLists';
import { extractFlowTrend, type FlowHistory } from '@/journal/model/flowHistory';

import { fullestFirst, tally } from './buckets';

/** It is stored in the unit that it was entered in. */
export const fahrenheitOf = ({ waterTemperature, waterTemperatureUnit }: Catch) => {
  const degrees = toFiniteNumber(waterTemperature);
  return degrees !== null && waterTemperatureUnit === '°C' ? cToF(degrees) : degrees;
};

/** From 35 to 80 °F in fives. The outer two take all beyond. */
export const extractWaterTempData = oncePerList((catches) =>
  tally(catches, 10, (fish) => {
    const degrees = fahrenheitOf(fish);
    return degrees === null ? undefined : clamp(Math.round(degrees / 5) - 7, 0, 9);
  }).map((value, index) => ({ degrees: 35 + 5 * index, value })),
);

export const extractRiverBreakdown = oncePerList((catches) => {
  const rivers = groupBy(catches, (fish) => (fahrenheitOf(fish) !== null && fish.river) || undefined);
  return fullestFirst(
    [...rivers].map(([river, group]) => ({
      river,
      value: group.length,
      mean: group.reduce((sum, fish) => sum + fahrenheitOf(fish)!, 0) / group.length,
    })),
  );
});

/** The two things that a gauge measures. They are bucketed alike. */
export const GAGE_HEIGHT = {
  field: 'gageHeight',
  reading: 'gageHeight',
  bars: 10,
  leastWidth: 0.2,
  threshold: 0.049,
} as const;
export const FLOW_AMOUNT = {
  field: 'flowAmount',
  reading: 'flow',
  bars: 9,
  leastWidth: 50,
  threshold: 0.09,
} as const;
export type GaugeMeasure = typeof GAGE_HEIGHT | typeof FLOW_AMOUNT;

const isMeasured = (fish: Catch, { field }: GaugeMeasure) => toFiniteNumber(fish[field]) !== null;

/** Buckets of one width, end to end. The last one reaches as far as the largest value. */
export const extractGaugeBuckets = (catches: readonly Catch[], measure: GaugeMeasure, unit?: string) => {
  const valueOf = (fish: Catch) => {
    const value = Number(fish[measure.field]);
    return unit === 'm' ? ftToM(value) : value;
  };
  const measured = catches.filter((fish) => isMeasured(fish, measure));
  if (measured.length === 0) return [];
  const values = measured.map(valueOf);
  const min = values.reduce((a, b) => Math.min(a, b));
  const max = values.reduce((a, b) => Math.max(a, b));
  const width = Math.max(Math.ceil(max - min) / measure.bars, measure.leastWidth);
  const start = width * Math.floor(min / width);
  const lows = Array.from({ length: measure.bars }, (_, bar) => roundTo(start + bar * width, 1));
  const end = Math.max(roundTo(start + measure.bars * width, 1), Math.ceil(roundTo(max * 10, 6)) / 10);

  const barOf = (fish: Catch) => {
    const value = valueOf(fish);
    return Math.max(
      lows.findLastIndex((low) => low <= value),
      0,
    );
  };
  return tally(measured, measure.bars, barOf).map((value, bar) => {
    const [low, high] = [lows[bar]!, lows[bar + 1] ?? end];
    return {
      range: `${low}-${high}`,
      middle: roundTo((low + high) / 2, 1),
      value,
      color: `hsl(${(bar * 36) % 360}, 70%, 50%)`,
    };
  });
};

export const filterCatchesForTrend = (
  catches: readonly Catch[],
  measure: GaugeMeasure,
  histories: readonly FlowHistory[],
  trend: string,
) =>
  catches.filter(
    (fish) =>
      isMeasured(fish, measure) &&
      extractFlowTrend(fish, histories, measure.reading, measure.threshold) === trend,
  );

export const extractFlowTrends = (
  catches: readonly Catch[],
  measure: GaugeMeasure,
  histories: readonly FlowHistory[],
) =>
  (['falling', 'steady', 'rising'] as const).map((key) => ({
    key,
    value: filterCatchesForTrend(catches, measure, histories, key).length,
  }));

export const extractStations = (catches: readonly Catch[], measure: GaugeMeasure) =>
  [...groupBy(catches, (fish) => (isMeasured(fish, measure) ? fish.flowSite?.id : undefined))].map(
    ([id, images]) => ({
      id,
      name: images[0]!.flowSite?.name || `Flow Station ${id}`,
      images,
    }),
  );

/** The waters whose catches know anything of their gauge. */
export const extractBodyOfWaterData = oncePerList((catches) => {
  const isGauged = (fish: Catch) => isMeasured(fish, GAGE_HEIGHT) || isMeasured(fish, FLOW_AMOUNT);
  const waters = groupBy(catches, (fish) => (isGauged(fish) && fish.river) || undefined);
  return [...waters].map(([name, group]) => ({ name, value: group.length }));
});
