import type { Spot } from './frame';

export const lengthOf = (line: Spot[]) => {
  let length = 0;
  for (let i = 1; i < line.length; i++)
    length += Math.hypot(line[i]![0] - line[i - 1]![0], line[i]![1] - line[i - 1]![1]);
  return length;
};

const between = (a: Spot, b: Spot, share: number): Spot => [
  a[0] + (b[0] - a[0]) * share,
  a[1] + (b[1] - a[1]) * share,
];

/** Cuts every corner once; the ends stay. */
export const roundCorners = (line: Spot[]): Spot[] => [
  line[0]!,
  ...line.slice(1).flatMap((b, i) => [between(line[i]!, b, 0.25), between(line[i]!, b, 0.75)]),
  line.at(-1)!,
];

/** The same for a line that ends where it starts, which has no ends to keep. */
export const roundRing = (ring: Spot[]): Spot[] => {
  const rounded = roundCorners(ring).slice(1, -1);
  return [...rounded, rounded[0]!];
};

/** The place on a line that is nearest to a spot. */
export const nearestOn = (line: Spot[], [x, y]: Spot): { spot: Spot; index: number; distance: number } => {
  let nearest = { spot: line[0]!, index: 0, distance: Infinity };
  for (let index = 1; index < line.length; index++) {
    const [ax, ay] = line[index - 1]!;
    const dx = line[index]![0] - ax;
    const dy = line[index]![1] - ay;
    const along = ((x - ax) * dx + (y - ay) * dy) / (dx * dx + dy * dy || 1);
    const t = Math.min(1, Math.max(0, along));
    const spot: Spot = [ax + t * dx, ay + t * dy];
    const distance = Math.hypot(spot[0] - x, spot[1] - y);
    if (distance < nearest.distance) nearest = { spot, index, distance };
  }
  return nearest;
};
