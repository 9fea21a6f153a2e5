import type { Position } from 'geojson';

/** A place on a line. */
interface Spot {
  point: Position;
  /** 3 is the fourth vertex, 3.5 the middle between that and the fifth. */
  position: number;
}

/**
 * The place on the line that is nearest to the point; nothing on a line without length. Seen from the point the
 * earth counts as flat, which makes this so cheap that a map full of rivers can be asked.
 */
export const nearestOnLine = (line: Position[], [x = 0, y = 0]: Position): Spot | undefined => {
  const narrowing = Math.cos((y * Math.PI) / 180);
  let least = Infinity;
  let position = -1;
  for (let index = 1; index < line.length; index += 1) {
    const from = line[index - 1]!;
    const to = line[index]!;
    const fromX = (from[0]! - x) * narrowing;
    const fromY = from[1]! - y;
    const stepX = (to[0]! - from[0]!) * narrowing;
    const stepY = to[1]! - from[1]!;
    const square = stepX * stepX + stepY * stepY;
    if (square === 0) continue;
    const share = Math.min(1, Math.max(0, -(fromX * stepX + fromY * stepY) / square));
    const gap = (fromX + share * stepX) ** 2 + (fromY + share * stepY) ** 2;
    if (gap < least) {
      least = gap;
      position = index - 1 + share;
    }
  }
  return position < 0 ? undefined : { point: pointAt(line, position), position };
};

const pointAt = (line: Position[], position: number): Position => {
  const index = Math.floor(position);
  const share = position - index;
  const [fromX = 0, fromY = 0] = line[index]!;
  if (share === 0) return [fromX, fromY];
  const [toX = 0, toY = 0] = line[index + 1]!;
  return [fromX + share * (toX - fromX), fromY + share * (toY - fromY)];
};

/** The vertices between two places on a line, in the line's own order. */
export const verticesBetween = (line: Position[], one: Spot, other: Spot) => {
  const [first, last] = [one.position, other.position].toSorted((a, b) => a - b) as [number, number];
  return line.slice(Math.floor(first) + 1, Math.ceil(last));
};
