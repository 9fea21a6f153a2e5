import { contours } from 'd3-contour';

import { group, line, path, randomizer } from './svg';

/** Heights from 0 to 1 on a grid of points, and the size of the picture that they cover. */
interface Terrain {
  width: number;
  height: number;
  columns: number;
  rows: number;
  heights: number[];
}

const cell = 8;

/** Smooth hills: noise of three sizes. */
const noise = (seed: number) => {
  const random = randomizer(seed);
  const lattice = Array.from({ length: 4096 }, random);
  const at = (x: number, y: number) => lattice[(((x % 64) + 64) % 64) * 64 + (((y % 64) + 64) % 64)]!;
  const ease = (t: number) => t * t * (3 - 2 * t);
  const smooth = (x: number, y: number) => {
    const [column, row] = [Math.floor(x), Math.floor(y)];
    const [u, v] = [ease(x - column), ease(y - row)];
    const top = at(column, row) * (1 - u) + at(column + 1, row) * u;
    const bottom = at(column, row + 1) * (1 - u) + at(column + 1, row + 1) * u;
    return top * (1 - v) + bottom * v;
  };
  return (x: number, y: number) =>
    (smooth(x, y) + smooth(x * 2 + 9, y * 2 + 5) * 0.45 + smooth(x * 4 + 3, y * 4 + 7) * 0.18) / 1.63;
};

/** Where the river runs, from 0 at the upper to 1 at the lower edge. */
export const riverAt = (x: number, seed: number) =>
  0.52 + 0.16 * Math.sin(x * 5.2 + seed) + 0.07 * Math.sin(x * 12.5 + seed * 2.3);

/** Land that slopes down to the river, or plain hills. `hill` is the size of a hill in pixels. */
export const terrain = (width: number, height: number, seed: number, hill = 170, valley = true): Terrain => {
  const columns = Math.ceil(width / cell) + 3;
  const rows = Math.ceil(height / cell) + 3;
  const hills = noise(seed);
  const heights = Array.from({ length: columns * rows }, (_, index) => {
    const x = ((index % columns) - 1) * cell;
    const y = (Math.floor(index / columns) - 1) * cell;
    const own = hills(x / hill, y / hill);
    if (!valley) return own;
    const distance = Math.abs(y / height - riverAt(x / width, seed));
    return own * 0.62 + Math.min(1, distance * 2.2) * 0.38;
  });
  return { width, height, columns, rows, heights };
};

const outline = ({ columns, rows, heights }: Terrain, threshold: number) => {
  const [shape] = contours().size([columns, rows]).thresholds([threshold])(heights);
  const place = (value: number) => Math.round((value - 1.5) * cell * 10) / 10;
  return shape!.coordinates
    .flat()
    .map((ring) => `M${ring.map(([x, y]) => `${place(x!)} ${place(y!)}`).join('L')}z`)
    .join('');
};

/** Evenly spread limits between the lowest and the highest point. */
const limits = (land: Terrain, count: number) => {
  const [low, high] = [Math.min(...land.heights), Math.max(...land.heights)];
  return Array.from({ length: count }, (_, index) => low + ((high - low) * index) / count);
};

/** Areas from the lowest colour to the highest. */
export const bands = (land: Terrain, colors: string[], more = {}) =>
  limits(land, colors.length)
    .map((limit, index) => path(outline(land, index ? limit : -1), colors[index]!, more))
    .join('');

export const contourLines = (land: Terrain, color: string, count = 14, width = 1) =>
  group(
    {},
    ...limits(land, count)
      .slice(1)
      .map((limit, index) => line(outline(land, limit), color, index % 5 === 4 ? width * 2 : width)),
  );

export const riverPath = (width: number, height: number, seed: number) => {
  const points = Array.from({ length: 61 }, (_, index) => {
    const share = -0.02 + (index / 60) * 1.04;
    return `${(share * width).toFixed(1)} ${(riverAt(share, seed) * height).toFixed(1)}`;
  });
  return `M${points.join('L')}`;
};
