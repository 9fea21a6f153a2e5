// Each insight is a pure function from catches to buckets. What they share stands here.
import type { Catch } from '@/journal/model/catches';

export interface Bucket {
  /** How many catches are in it. */
  value: number;
}

/** How many catches fall on each of the places from 0. A catch with any other place falls on none. */
export const tally = (
  catches: readonly Catch[],
  places: number,
  placeOf: (fish: Catch) => number | undefined,
) => {
  const counts = Array.from({ length: places }, () => 0);
  for (const fish of catches) {
    const place = placeOf(fish);
    if (place !== undefined && place >= 0 && place < places) counts[place]! += 1;
  }
  return counts;
};

/** The earliest of the fullest; nothing while all are empty. */
export const bestOf = <Each extends Bucket>(buckets: readonly Each[]) =>
  buckets.reduce<Each | undefined>(
    (best, each) => (each.value > (best?.value ?? 0) ? each : best),
    undefined,
  );

export const totalOf = (buckets: readonly Bucket[]) => buckets.reduce((sum, { value }) => sum + value, 0);

/** Equals keep their order. */
export const fullestFirst = <Each extends Bucket>(buckets: readonly Each[]) =>
  buckets.filter(({ value }) => value > 0).toSorted((a, b) => b.value - a.value);

export const CARDINAL_DIRECTIONS = ['N', 'NE', 'E', 'SE', 'S', 'SW', 'W', 'NW'] as const;
export type Direction = (typeof CARDINAL_DIRECTIONS)[number];
