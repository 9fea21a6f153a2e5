import { contours } from 'd3-contour';

import { hash, noise } from '../../raster/noise';
import type { Drainage } from './drainage';
import { cellAt, cellSize, nx, ny, type Spot, toSpot } from './frame';
import { roundRing } from './line';
import { lakeNames } from './names';

export interface Lake {
  name: string;
  watertype: 'LAKE' | 'RESERVOIR';
  /** The shore, closed. */
  ring: Spot[];
  squareKilometres: number;
  /** The parts that are at least so many feet deep, each with its islands. */
  depths: { feet: number; polygons: Spot[][][] }[];
  /** The cells under water. */
  covers: Set<number>;
}

/** Dams in the main valleys: longitude, latitude, metres that the water stands above the river. */
const reservoirs: [name: string, lon: number, lat: number, depth: number][] = [
  ['Hebgen Lake', -111.32, 44.855, 22],
  ['Quake Lake', -111.45, 44.845, 10],
  ['Ennis Lake', -111.65, 45.52, 16],
  ['Ruby River Reservoir', -112.12, 45.25, 14],
];

interface Flood {
  cells: Set<number>;
  level: number;
}

const neighbours = [-nx - 1, -nx, -nx + 1, -1, 1, nx - 1, nx, nx + 1];

/** The ground above a dam that its water covers. */
const flood = (dam: number, depth: number, heights: Float32Array, { down }: Drainage): Flood => {
  const level = heights[dam]! + depth;
  const covered = new Set([dam]);
  for (const cell of covered) {
    for (const step of neighbours) {
      const next = cell + step;
      if (down[next] === cell && heights[next]! < level) covered.add(next);
    }
  }
  return { cells: covered, level };
};

const areaOf = (ring: Spot[]) => {
  let twice = 0;
  for (let i = 1; i < ring.length; i++)
    twice += ring[i - 1]![0] * ring[i]![1] - ring[i]![0] * ring[i - 1]![1];
  return Math.abs(twice / 2);
};

/** Feet below the surface at which the map of depths has a line. */
const depthLines = [0, 5, 10, 20, 30, 40, 50, 60, 80];

const blur = (values: number[], width: number) =>
  values.map((value, i) => {
    const beside = [i - width, i - 1, i + 1, i + width].map((at) => values[at] ?? value);
    return (2 * value + beside.reduce((sum, each) => sum + each, 0)) / 6;
  });

/** The lake's shape at its surface and below, placed by how deep and how high the cells beside each line are. */
const shapesOf = ({ cells: covered, level }: Flood, heights: Float32Array) => {
  const columns = [...covered].map((cell) => cell % nx);
  const rows = [...covered].map((cell) => Math.floor(cell / nx));
  const left = Math.min(...columns) - 2;
  const top = Math.min(...rows) - 2;
  const width = Math.max(...columns) - left + 3;
  const height = Math.max(...rows) - top + 3;
  const depths = Array.from({ length: width * height }, (_, i) => {
    const cell = (top + Math.floor(i / width)) * nx + left + (i % width);
    const depth = level - heights[cell]!;
    // Land counts for little, or steep banks would press the shore into the cells' corners.
    return covered.has(cell) ? Math.max(0.3, depth) : Math.max(-3, Math.min(-0.3, depth));
  });
  const place = ([x = 0, y = 0]: number[]): Spot => [(x - 0.5 + left) * cellSize, (y - 0.5 + top) * cellSize];
  const thresholds = depthLines.map((feet) => feet * 0.3048);
  return contours()
    .size([width, height])
    .thresholds(thresholds)(blur(blur(depths, width), width))
    .map(({ coordinates }, i) => ({
      feet: depthLines[i]!,
      polygons: coordinates.map((rings) => rings.map((ring) => roundRing(roundRing(ring.map(place))))),
    }))
    .filter(({ polygons }) => polygons.length > 0);
};

/** The cell near a place through which most water runs. */
const riverNear = (spot: Spot, { flow }: Drainage) => {
  const centre = cellAt(spot);
  let largest = centre;
  for (let y = -12; y <= 12; y++)
    for (let x = -12; x <= 12; x++) {
      const cell = centre + y * nx + x;
      if (flow[cell]! > flow[largest]!) largest = cell;
    }
  return largest;
};

/** High brooks, one in each part of the mountains, that a moraine could dam. */
const tarnOutlets = (heights: Float32Array, { flow, down }: Drainage) => {
  const size = 90;
  const outlets: number[] = [];
  for (let top = size; top < ny - size; top += size)
    for (let left = size; left < nx - size; left += size) {
      let flattest = { cell: -1, slope: 9 };
      for (let y = top; y < top + size; y++)
        for (let x = left; x < left + size; x++) {
          const cell = y * nx + x;
          if (flow[cell]! < 80 || flow[cell]! > 1500 || heights[cell]! < 2050) continue;
          const slope = heights[cell]! - heights[down[cell]!]! + hash(cell, 3);
          if (slope < flattest.slope) flattest = { cell, slope };
        }
      if (flattest.cell >= 0) outlets.push(flattest.cell);
    }
  return outlets.toSorted((a, b) => hash(a, 5) - hash(b, 5));
};

/** A round hollow above a brook, as a glacier leaves it. */
const hollow = (outlet: number, radius: number, heights: Float32Array, { down }: Drainage): Flood => {
  const level = heights[outlet]!;
  const below = down[outlet]!;
  const column = (outlet % nx) + ((outlet % nx) - (below % nx)) * radius;
  const row = Math.floor(outlet / nx) + (Math.floor(outlet / nx) - Math.floor(below / nx)) * radius;
  const covered = new Set<number>();
  for (let y = row - 2 * radius; y <= row + 2 * radius; y++)
    for (let x = column - 2 * radius; x <= column + 2 * radius; x++) {
      const distance = Math.hypot(x - column, y - row) / (0.7 + 0.8 * noise(x / 2.5, y / 2.5));
      if (distance >= radius) continue;
      covered.add(y * nx + x);
      heights[y * nx + x] = level - 20 * (1 - distance / radius);
    }
  return { cells: covered, level };
};

/** Finds the lakes and levels the ground under them. */
export const floodLakes = (heights: Float32Array, drainage: Drainage): Lake[] => {
  const lakes: Lake[] = [];
  const fill = (name: string, watertype: Lake['watertype'], water: Flood) => {
    const depths = shapesOf(water, heights);
    const [ring] = depths[0]!.polygons.map(([shore]) => shore!).toSorted((a, b) => areaOf(b) - areaOf(a));
    for (const cell of water.cells) heights[cell] = water.level;
    lakes.push({
      name,
      watertype,
      ring: ring!,
      squareKilometres: areaOf(ring!),
      depths,
      covers: water.cells,
    });
  };
  for (const [name, lon, lat, depth] of reservoirs) {
    const dam = riverNear(toSpot(lon, lat), drainage);
    fill(name, 'RESERVOIR', flood(dam, depth, heights, drainage));
  }
  const outlets = tarnOutlets(heights, drainage).slice(0, lakeNames.length);
  for (const [i, outlet] of outlets.entries())
    fill(`${lakeNames[i]} Lake`, 'LAKE', hollow(outlet, 2 + (i % 4), heights, drainage));
  return lakes;
};
