import { noise } from '../../raster/noise';
import type { Drainage } from './drainage';
import { cells, type Spot, spotOf } from './frame';
import { nearestOn, roundCorners } from './line';
import { creekName } from './names';
import { type Terrain, valleyNames } from './terrain';

export interface River {
  name: string;
  /** From source to mouth. */
  line: Spot[];
  /** How many cells' water runs out of its mouth. */
  flow: number;
  isMain: boolean;
}

/** As many cells must drain into a brook before it is on the map. */
const brook = 900;
/** A main river's name ends this many kilometres from its valley's middle, and where so little water runs. */
const valleyFloor = { distance: 2.6, flow: 5000 };
/** A stretch of another name that is shorter than this many cells takes the name of the one before. */
const shortest = 70;

interface Stream {
  /** From mouth to source. */
  cells: number[];
  parent?: Stream;
  line?: Spot[];
}

const findInflows = ({ down, flow }: Drainage) => {
  const inflows = new Map<number, number[]>();
  for (let cell = 0; cell < cells; cell++) {
    const next = down[cell]!;
    if (next < 0 || flow[cell]! < brook) continue;
    const others = inflows.get(next);
    if (others) others.push(cell);
    else inflows.set(next, [cell]);
  }
  return inflows;
};

/** Follows the largest inflow up from each mouth; the others become streams of their own. */
const trace = (drainage: Drainage): Stream[] => {
  const { down, flow } = drainage;
  const inflows = findInflows(drainage);
  const streams: Stream[] = [];
  for (let cell = 0; cell < cells; cell++)
    if (down[cell]! < 0 && flow[cell]! >= brook * 4) streams.push({ cells: [cell] });
  for (const stream of streams) {
    let cell = stream.cells[0];
    while (cell !== undefined) {
      const [largest, ...others] = (inflows.get(cell) ?? []).toSorted((a, b) => flow[b]! - flow[a]! || a - b);
      streams.push(...others.map((mouth) => ({ cells: [mouth], parent: stream })));
      if (largest !== undefined) stream.cells.push(largest);
      cell = largest;
    }
  }
  return streams;
};

/** How many of its last points lead a stream to the one it flows into. */
const approach = 24;

/** A smooth line that ends exactly on the stream it flows into. */
const draw = ({ cells: course, parent }: Stream): Spot[] => {
  const spots = course
    .filter((_, i) => i % 4 === 0 || i === course.length - 1)
    .toReversed()
    .map(spotOf);
  const bent = spots.map(([x, y], i): Spot => {
    if (i === 0 || i === spots.length - 1) return [x, y];
    return [x + (noise(x * 1.7, y * 1.7) - 0.5) * 0.5, y + (noise(x * 1.7 + 40, y * 1.7) - 0.5) * 0.5];
  });
  const line = roundCorners(roundCorners(bent));
  if (!parent?.line) return line;
  const [endX, endY] = line.at(-1)!;
  const [x, y] = nearestOn(parent.line, [endX, endY]).spot;
  const first = Math.max(0, line.length - 1 - approach);
  return line.map((spot, i): Spot => {
    if (i <= first) return spot;
    const share = ((i - first) / (line.length - 1 - first)) ** 2;
    return [spot[0] + (x - endX) * share, spot[1] + (y - endY) * share];
  });
};

interface Stretch {
  name?: string;
  length: number;
}

/** Where a stream is a main river and where a creek, from source to mouth. */
const divide = (stream: Stream, { flow }: Drainage, { distance, valley }: Terrain): Stretch[] => {
  const stretches: Stretch[] = [];
  for (const cell of stream.cells.toReversed()) {
    const isMain = distance[cell]! < valleyFloor.distance && flow[cell]! > valleyFloor.flow;
    const name = isMain ? valleyNames[valley[cell]!] : undefined;
    const last = stretches.at(-1);
    if (last?.name === name && last) last.length++;
    else stretches.push({ name, length: 1 });
  }
  const merged: Stretch[] = [];
  for (const stretch of stretches) {
    const last = merged.at(-1);
    if (last && (stretch.length < shortest || last.name === stretch.name)) last.length += stretch.length;
    else merged.push({ ...stretch });
  }
  return merged;
};

export const findRivers = (terrain: Terrain, drainage: Drainage): River[] => {
  const rivers: River[] = [];
  const named = new Set<string>();
  let creeks = 0;
  for (const stream of trace(drainage)) {
    const { length } = stream.cells;
    if (length < 9) continue;
    const line = draw(stream);
    stream.line = line;
    let done = 0;
    let start = 0;
    for (const stretch of divide(stream, drainage, terrain)) {
      done += stretch.length;
      const end = Math.round((done / length) * (line.length - 1));
      if (end - start < 2) continue;
      // The largest streams come first; what else flows in a main river's valley is a creek.
      const isMain = stretch.name !== undefined && !named.has(stretch.name);
      const name = isMain ? stretch.name! : creekName(creeks++);
      named.add(name);
      const flow = drainage.flow[stream.cells[length - done]!]!;
      rivers.push({ name, line: line.slice(start, end + 1), flow, isMain });
      start = end;
    }
  }
  // The main rivers first: their numbers then stay when something changes about the creeks.
  return valleyNames
    .flatMap((name) => rivers.filter((river) => river.name === name))
    .concat(rivers.filter(({ isMain }) => !isMain));
};
