/** Of an ad without a priority, where others have one. */
const LEAST = 10;

/** Picks by chance: priority 1 comes up twice as often as 2, and so on. */
export const selectWeightedAd = <Ad extends { priority?: number | null }>(
  ads: readonly Ad[],
  random = Math.random,
): Ad | null => {
  if (ads.length < 2) return ads[0] ?? null;
  // A priority of 0 or below would have no chance, or all of them.
  const weights = ads.map(({ priority }) => 1 / (priority && priority > 0 ? priority : LEAST));
  let rest = random() * weights.reduce((sum, weight) => sum + weight, 0);
  return ads.find((_, index) => (rest -= weights[index]!) <= 0) ?? ads.at(-1)!;
};
