import type { ChartPoint } from './scales';

const DAY = 86_400_000;
/** More than a phone has points across. */
const BUCKETS = 400;

/** A week is drawn whole: 0. */
export const getBucketMsForDays = (days: number) => (days <= 7 ? 0 : Math.round((days * DAY) / BUCKETS));

/**
 * Of each stretch of time its lowest and its highest point, and both ends of the series. A mean would flatten the
 * peak of a flood, and would be a reading that nobody took.
 */
export const downsampleByBucket = (points: readonly ChartPoint[], bucketMs: number) => {
  if (bucketMs <= 0) return [...points];
  const bucketOf = (index: number) => Math.floor(points[index]!.date.getTime() / bucketMs);
  const kept = new Set([0, points.length - 1]);
  for (let index = 0; index < points.length;) {
    const bucket = bucketOf(index);
    let [low, high] = [index, index];
    for (; index < points.length && bucketOf(index) === bucket; index++) {
      if (points[index]!.value < points[low]!.value) low = index;
      if (points[index]!.value > points[high]!.value) high = index;
    }
    kept.add(low).add(high);
    // A date that is none belongs to no bucket, not even its own.
    if (Number.isNaN(bucket)) index++;
  }
  return points.filter((_point, index) => kept.has(index));
};
