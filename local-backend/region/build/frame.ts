import type { Grid } from '../types';

/** The region's ground is a grid of square cells: rows from north to south, each from west to east. */
export const grid: Grid = { box: { w: -112.75, s: 44.5, e: -110.25, n: 46.1 }, nx: 1300, ny: 1180 };
export const { box, nx, ny } = grid;
export const cells = nx * ny;

const kmPerDegree = { east: 78.6, north: 111.2 };

/** Kilometres to a cell's side. */
export const cellSize = ((box.e - box.w) * kmPerDegree.east) / nx;

/** Kilometres east and south of the region's north-western corner. */
export type Spot = [x: number, y: number];

export const toSpot = (lon: number, lat: number): Spot => [
  (lon - box.w) * kmPerDegree.east,
  (box.n - lat) * kmPerDegree.north,
];

const round = (degrees: number) => Math.round(degrees * 1e5) / 1e5;

export const toLonLat = ([x, y]: Spot): [number, number] => [
  round(box.w + x / kmPerDegree.east),
  round(box.n - y / kmPerDegree.north),
];

export const spotOf = (cell: number): Spot => [(cell % nx) * cellSize, Math.floor(cell / nx) * cellSize];

export const cellAt = ([x, y]: Spot) => {
  const column = Math.min(nx - 1, Math.max(0, Math.round(x / cellSize)));
  return Math.min(ny - 1, Math.max(0, Math.round(y / cellSize))) * nx + column;
};
