import { noise } from '../../raster/noise';
import { drain } from './drainage';
import { cellSize, nx, ny, toSpot } from './frame';
import { roughness } from './random';
import { towns } from './towns';
import { valleys } from './valleys';

/** A grid over the region and `margin` cells around it, with cells `scale` times as wide as the region's. */
interface Raster {
  columns: number;
  rows: number;
  scale: number;
  margin: number;
}

interface Reach {
  valley: number;
  x: number;
  y: number;
  dx: number;
  dy: number;
  from: number;
  to: number;
}

const townSpots = towns.map(({ lon, lat }) => toSpot(lon, lat));

export const valleyNames = Object.keys(valleys);

const reaches = Object.values(valleys).flatMap((course, valley) =>
  course.slice(1).map(([lon, lat, to], i): Reach => {
    const [startLon, startLat, from] = course[i]!;
    const [x, y] = toSpot(startLon, startLat);
    const [endX, endY] = toSpot(lon, lat);
    return { valley, x, y, dx: endX - x, dy: endY - y, from, to };
  }),
);

interface Valleys {
  /** Kilometres to the nearest main river, and which one that is. */
  distance: Float32Array;
  valley: Uint8Array;
  /** Kilometres to low ground, which is by the rivers and around towns. */
  away: Float32Array;
  /** Metres above the sea of the valleys' floors, blended between them. */
  floor: Float32Array;
}

const findValleys = ({ columns, rows, scale, margin }: Raster): Valleys => {
  const count = columns * rows;
  const distance = new Float32Array(count);
  const valley = new Uint8Array(count);
  const floor = new Float32Array(count);
  const lowland = new Float32Array(count);
  const away = new Float64Array(valleyNames.length);
  const level = new Float64Array(valleyNames.length);
  for (let cell = 0; cell < count; cell++) {
    const east = ((cell % columns) - margin) * scale * cellSize;
    const south = (Math.floor(cell / columns) - margin) * scale * cellSize;
    // Looked up a little aside, or the valleys would run as straight as between their given points.
    const x = east + (roughness(east / 7, south / 7, 4) - 0.47) * 7;
    const y = south + (roughness(east / 7 + 50, south / 7 + 9, 4) - 0.47) * 7;

    away.fill(1e9);
    let nearest = 0;
    for (const reach of reaches) {
      const along = (x - reach.x) * reach.dx + (y - reach.y) * reach.dy;
      const t = Math.min(1, Math.max(0, along / (reach.dx * reach.dx + reach.dy * reach.dy)));
      const [dx, dy] = [x - reach.x - t * reach.dx, y - reach.y - t * reach.dy];
      const kilometres = Math.sqrt(dx * dx + dy * dy);
      if (kilometres >= away[reach.valley]!) continue;
      away[reach.valley] = kilometres;
      level[reach.valley] = reach.from + t * (reach.to - reach.from);
      if (kilometres <= away[nearest]!) nearest = reach.valley;
    }
    let weights = 0;
    let sum = 0;
    for (let i = 0; i < away.length; i++) {
      const weight = 1 / (away[i]! + 0.05) ** 4;
      weights += weight;
      sum += weight * level[i]!;
    }
    let town = Infinity;
    for (const [townX, townY] of townSpots) {
      const [dx, dy] = [east - townX, south - townY];
      town = Math.min(town, Math.sqrt(dx * dx + dy * dy));
    }
    lowland[cell] = Math.min(away[nearest]!, 0.8 + 0.8 * town);
    distance[cell] = away[nearest]!;
    valley[cell] = nearest;
    floor[cell] = sum / weights;
  }
  return { distance, valley, away: lowland, floor };
};

const smoothStep = (from: number, to: number, value: number) => {
  const t = Math.min(1, Math.max(0, (value - from) / (to - from)));
  return t * t * (3 - 2 * t);
};

/** Between the four cells around a place; beyond the edge, the edge. */
const blend = (values: Float32Array, columns: number, x: number, y: number) => {
  const left = Math.min(columns - 1.001, Math.max(0, x));
  const top = Math.min(values.length / columns - 1.001, Math.max(0, y));
  const [u, v] = [left % 1, top % 1];
  const at = Math.floor(top) * columns + Math.floor(left);
  const upper = values[at]! * (1 - u) + values[at + 1]! * u;
  const lower = values[at + columns]! * (1 - u) + values[at + columns + 1]! * u;
  return upper * (1 - v) + lower * v;
};

/** The same ground on a grid with cells half as wide, without the margin. */
const refine = (values: Float32Array, from: Raster, to: Raster) => {
  const finer = new Float32Array(to.columns * to.rows);
  for (let cell = 0; cell < finer.length; cell++) {
    const x = (cell % to.columns) / 2 - 0.25 + from.margin;
    const y = Math.floor(cell / to.columns) / 2 - 0.25 + from.margin;
    finer[cell] = blend(values, from.columns, x, y);
  }
  return finer;
};

/** How steep ground may become before it slides. */
const steepest = 0.8;

/** The land rises away from the valleys while its rivers cut into it. */
const erode = (
  start: Float32Array,
  raster: Raster,
  { away: lowland, floor }: Pick<Valleys, 'away' | 'floor'>,
  rounds: number,
  uplift: number,
) => {
  const { columns, scale, margin } = raster;
  const width = cellSize * scale;
  let heights = start;
  for (let round = 0; round < rounds; round++) {
    const { down, flow, filled, order } = drain(heights, columns);
    const next = new Float32Array(heights.length);
    for (const cell of order) {
      const below = down[cell]!;
      const away = lowland[cell]!;
      if (below < 0) {
        next[cell] = margin > 0 ? floor[cell]! + 25 * away : filled[cell]!;
        continue;
      }
      const x = ((cell % columns) - margin) * width;
      const y = (Math.floor(cell / columns) - margin) * width;
      const rise = uplift * smoothStep(1.5, 12, away) * (0.3 + 1.4 * noise(x / 26 + 3, y / 26));
      const cut = (0.25 * Math.sqrt(flow[cell]!) * width * 4) / scale;
      const carved = (filled[cell]! + rise + cut * next[below]!) / (1 + cut);
      const reach = Math.abs(below - cell) === 1 || Math.abs(below - cell) === columns ? width : width * 1.41;
      // Never below the valleys' own floors, or a low valley would undercut a high one beside it.
      next[cell] = Math.max(
        Math.min(carved, next[below]! + steepest * 1000 * reach),
        floor[cell]! + 5 * away,
      );
    }
    heights = next;
  }
  return heights;
};

export interface Terrain {
  /** Metres above the sea. */
  heights: Float32Array;
  /** For each cell, the nearest main river and the kilometres to it. */
  valley: Uint8Array;
  distance: Float32Array;
  /** Kilometres to low ground. */
  away: Float32Array;
}

/** Found on coarse cells, which are fast, and finished on finer ones. */
export const makeTerrain = (): Terrain => {
  const margin = 24;
  const coarse = { columns: nx / 4 + 2 * margin, rows: ny / 4 + 2 * margin, scale: 4, margin };
  const middle = { columns: nx / 2, rows: ny / 2, scale: 2, margin: 0 };
  const fine = { columns: nx, rows: ny, scale: 1, margin: 0 };

  const { distance, away, floor, valley } = findValleys(coarse);
  const plain = floor.map((height, cell) => height + 14 * away[cell]! + 20 * noise(cell / 3, cell / 3000));
  const ranges = erode(plain, coarse, { away, floor }, 24, 38);

  const lowland = refine(away, coarse, middle);
  const slopes = refine(ranges, coarse, middle);
  for (let cell = 0; cell < slopes.length; cell++) {
    const bumps = roughness((cell % middle.columns) / 2.3, Math.floor(cell / middle.columns) / 2.3, 2) - 0.4;
    slopes[cell] = slopes[cell]! + 40 * bumps * smoothStep(0.5, 6, lowland[cell]!);
  }
  const creeks = erode(slopes, middle, { away: lowland, floor: refine(floor, coarse, middle) }, 3, 8);

  const nearest = new Uint8Array(nx * ny);
  for (let cell = 0; cell < nearest.length; cell++) {
    const row = (Math.floor(cell / nx) >> 2) + margin;
    nearest[cell] = valley[row * coarse.columns + ((cell % nx) >> 2) + margin]!;
  }
  return {
    heights: refine(creeks, middle, fine),
    distance: refine(refine(distance, coarse, middle), middle, fine),
    away: refine(lowland, middle, fine),
    valley: nearest,
  };
};
