/*
 * Lays roads over the ground by a search for the cheapest way on a coarse grid. One finder serves
 * all roads and remembers the cells they took, which makes them cheaper for later ones, so that
 * routes merge. Highways go first, stop by stop; roads up the creeks then run until they meet
 * something already built. The cell paths are smoothed at the very end, so smoothing does not
 * affect the search.
 */
import type { RoadProperties, Roads } from '../types';
import type { Drainage } from './drainage';
import { cellAt, cellSize, nx, ny, type Spot, spotOf, toLonLat, toSpot } from './frame';
import type { Lake } from './lakes';
import { roundCorners } from './line';
import { LowestFirst } from './LowestFirst';
import type { River } from './rivers';
import type { Terrain } from './terrain';
import { towns } from './towns';

/** Roads are found on every fourth cell. */
const step = 4;
const columns = nx / step;
const rows = ny / step;

type End = string | [lon: number, lat: number];
type Way = [name: string, kind: RoadProperties['class'], ...stops: End[]];

/**
 * Each pair of neighbouring stops becomes a road feature of its own. The order counts, because
 * earlier roads draw later ones towards them.
 */
const highways: Way[] = [
  [
    'I 90',
    'motorway',
    [-112.74, 46.02],
    'Butte',
    'Whitehall',
    'Three Forks',
    'Manhattan',
    'Belgrade',
    'Bozeman',
  ],
  ['I 90', 'motorway', 'Bozeman', 'Livingston', [-110.26, 45.75]],
  ['I 15', 'motorway', [-112.74, 45.05], 'Dillon', [-112.74, 45.5]],
  ['US 191', 'primary', 'Belgrade', 'Gallatin Gateway', 'Big Sky', 'West Yellowstone'],
  ['US 287', 'primary', 'Three Forks', 'Harrison', 'Norris', 'Ennis', 'Cameron', 'West Yellowstone'],
  ['US 89', 'primary', 'Gardiner', 'Emigrant', 'Livingston', 'Clyde Park', [-110.62, 46.09]],
  ['US 20', 'primary', 'West Yellowstone', [-111.33, 44.51]],
  ['MT 84', 'secondary', 'Norris', 'Bozeman'],
  ['MT 287', 'secondary', 'Ennis', 'Virginia City', 'Alder', 'Sheridan', 'Twin Bridges'],
  ['MT 41', 'secondary', 'Dillon', 'Twin Bridges', 'Silver Star', 'Whitehall'],
  ['MT 2', 'secondary', 'Whitehall', 'Willow Creek', 'Three Forks'],
  ['US 287', 'primary', 'Three Forks', [-111.52, 46.09]],
];

/**
 * A name must match one in towns exactly; otherwise find gives undefined and taking it apart
 * throws.
 */
const spotOfEnd = (end: End): Spot => {
  if (typeof end !== 'string') return toSpot(...end);
  const { lon, lat } = towns.find(({ name }) => name === end)!;
  return toSpot(lon, lat);
};

/**
 * Fine cell to coarse cell: fine column 10 falls into coarse column 2.
 */
const coarse = (spot: Spot) => {
  const cell = cellAt(spot);
  const column = Math.min(columns - 1, Math.floor((cell % nx) / step));
  return Math.min(rows - 1, Math.floor(cell / nx / step)) * columns + column;
};
/**
 * Gives the first cell of the block, not the one that went into coarse: coarse column 2 leads back
 * to fine column 8.
 */
const cellOf = (at: number) => Math.floor(at / columns) * step * nx + (at % columns) * step;

/** Finds the way that costs least: around mountains and lakes, and along roads that are there already. */
class RoadFinder {
  /**
   * One where a road runs. It lasts from one search to the next, unlike costs and before.
   */
  private readonly built = new Uint8Array(columns * rows);

  /**
   * Heights and flow are indexed by fine cell, but water by coarse cell.
   */
  constructor(
    private readonly heights: Float32Array,
    private readonly flow: Float32Array,
    private readonly water: Uint8Array,
  ) {}

  /** To a place, or else to the nearest road. */
  find(from: Spot, to?: Spot): Spot[] {
    const start = coarse(from);
    const end = to && coarse(to);
    const costs = new Float32Array(columns * rows).fill(Infinity);
    // The start keeps its -1, which ends the walk back below.
    const before = new Int32Array(columns * rows).fill(-1);
    const open = new LowestFirst();
    costs[start] = 0;
    open.push(start, 0);
    let at = start;
    while (open.size > 0) {
      at = open.pop();
      // Cells come out cheapest first, so without an end the first built cell is the one that
      // costs least to reach, not the nearest in a straight line.
      if (end === undefined ? this.built[at] : at === end) break;
      this.spread(at, costs, before, open);
    }
    const line: Spot[] = [];
    // Walks from the end back to the start, hence the reversal. Marking the cells here is what
    // later searches follow.
    for (; at >= 0; at = before[at]!) {
      line.push(spotOf(cellOf(at)));
      this.built[at] = 1;
    }
    return line.toReversed();
  }

  private spread(at: number, costs: Float32Array, before: Int32Array, open: LowestFirst) {
    const column = at % columns;
    const row = Math.floor(at / columns);
    for (let y = Math.max(0, row - 1); y <= Math.min(rows - 1, row + 1); y++)
      for (let x = Math.max(0, column - 1); x <= Math.min(columns - 1, column + 1); x++) {
        const next = y * columns + x;
        const cost = costs[at]! + this.cost(at, next, x !== column && y !== row ? Math.SQRT2 : 1);
        // Also skips the cell itself, as a step costs more than nothing. A cell reached more
        // cheaply is pushed again, so the queue may hold it twice.
        if (cost >= costs[next]!) continue;
        costs[next] = cost;
        before[next] = at;
        open.push(next, cost);
      }
  }

  private cost(from: number, to: number, distance: number) {
    const [a, b] = [cellOf(from), cellOf(to)];
    // Metres of rise per metre of run; cellSize is in kilometres. A diagonal step has the longer
    // run.
    const slope = (this.heights[b]! - this.heights[a]!) / (distance * step * cellSize * 1000);
    const wet = this.water[to]! * 200 + (this.flow[b]! > 20_000 ? 6 : 0);
    // The slope is squared, so up and down cost the same and steep ground quickly costs more: a
    // straight step at 0.1 costs 1 + 5 = 6, or 2.4 on a built road. Lake cells add 200, which
    // makes a crossing dear but not impossible.
    return distance * (this.built[to] ? 0.4 : 1) * (1 + 500 * slope * slope + wet);
  }
}

/** Takes the corners out of a way from cell to cell. */
const ease = (line: Spot[]): Spot[] => {
  // Weighs each point double against its two neighbours, so 0, 4, 4 moves the middle to 3. The
  // ends stay, which keeps roads on their stops.
  const eased = line.map(([x, y], i): Spot => {
    const [before, after] = [line[i - 1], line[i + 1]];
    if (!before || !after) return [x, y];
    return [(before[0] + 2 * x + after[0]) / 4, (before[1] + 2 * y + after[1]) / 4];
  });
  return roundCorners(roundCorners(eased));
};

export const buildRoads = (
  { heights }: Terrain,
  { flow }: Drainage,
  rivers: River[],
  lakes: Lake[],
): Roads => {
  const water = new Uint8Array(columns * rows);
  // One covered cell is enough to make its whole block of 4 by 4 count as water.
  for (const { covers } of lakes) for (const cell of covers) water[coarse(spotOf(cell))] = 1;
  const finder = new RoadFinder(heights, flow, water);

  const roads: { name: string; kind: RoadProperties['class']; line: Spot[] }[] = [];
  // The entries of the shortened list count from 0, so stops[i] is the stop before.
  for (const [name, kind, ...stops] of highways)
    for (const [i, stop] of stops.slice(1).entries())
      roads.push({ name, kind, line: finder.find(spotOfEnd(stops[i]!), spotOfEnd(stop)) });
  // Needs the highways in place, since these searches have no end of their own. Each starts a
  // third of the way down from the source.
  for (const { name, line, isMain, flow: size } of rivers) {
    if (isMain || size < 5000) continue;
    const kind = size > 9000 ? 'street' : 'track';
    roads.push({ name: `${name} Road`, kind, line: finder.find(line[Math.floor(line.length / 3)]!) });
  }

  // Ways of one or two cells are dropped, such as that of a creek whose starting cell already has
  // a road.
  return {
    type: 'FeatureCollection',
    features: roads
      .filter(({ line }) => line.length > 2)
      .map(({ name, kind, line }) => ({
        type: 'Feature',
        properties: { name, class: kind },
        geometry: { type: 'LineString', coordinates: ease(line).map(toLonLat) },
      })),
  };
};
