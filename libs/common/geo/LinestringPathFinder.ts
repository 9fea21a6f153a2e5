import { lineString } from '@turf/helpers';
import type { Feature, LineString, Position } from 'geojson';

import { buildNetwork, coordToKey, type Stretch } from './buildNetwork';
import { dijkstra, type Graph } from './dijkstra';
import { formatDistance, geoDistance, geoLength } from './distances';
import { nearestOnLine } from './nearestOnLine';

export const PathFinderError = {
  NoPath: 'No path was found within the given start and end points',
  TooFarFromRivers: 'The start or end point is too far from a river',
  TimedOut: 'The pathfinding operation timed out',
  Unknown: 'Oops, something went wrong',
};

export interface PathResult {
  path: Feature<LineString>;
  /** Miles. */
  distance: number;
  success: boolean;
  /** Why the path is no more than a straight line. */
  error?: string;
}

/** Miles. */
const allowedDistanceFromRivers = 40;
/**
 * A river that the map has cut into tiles ends beside its own continuation, and a tributary beside the river. They
 * count as joined within so many metres, or within half a pixel of a map that shows more than that.
 */
const touchingMeters = 30;
/** Milliseconds. */
const maximumTimeLimit = 30_000;

const linesOf = ({ geometry }: Feature): Position[][] => {
  if (geometry.type === 'LineString') return [geometry.coordinates];
  return geometry.type === 'MultiLineString' ? geometry.coordinates : [];
};

/** The straight way from the nearest line to the point. Of lines that are equally near, the first one counts. */
const connect = (lines: Position[][], point: Position) => {
  let connector: Position[] | undefined;
  let least = Infinity;
  for (const line of lines) {
    const nearest = nearestOnLine(line, point)?.point;
    const miles = nearest ? geoDistance(nearest, point) : Infinity;
    if (!nearest || miles >= least) continue;
    least = miles;
    connector = [nearest, point];
  }
  return least <= allowedDistanceFromRivers ? connector : undefined;
};

/**
 * Finds the shortest way between two points along the lines that a map shows. It serves one search. A screen full
 * of rivers takes some 10 ms, so nothing has to wait for it: see scripts/bench/riverPaths.mts.
 */
export class LinestringPathFinder {
  readonly isTooFarFromRivers: boolean;
  readonly network: Graph<Stretch>;
  private readonly startTime = Date.now();

  constructor(features: Feature[], start: Position, end: Position, metersPerPixel = 0) {
    const lines = features.flatMap(linesOf);
    const connectors = [connect(lines, start), connect(lines, end)].filter((line) => line !== undefined);
    this.isTooFarFromRivers = connectors.length < 2;
    this.network = this.isTooFarFromRivers
      ? new Map()
      : buildNetwork([...lines, ...connectors], [start, end], Math.max(touchingMeters, metersPerPixel / 2));
  }

  isTimedOut() {
    return Date.now() - this.startTime > maximumTimeLimit;
  }

  /** Never throws: without a way along the lines it gives the straight one and says why. */
  findShortestPath(start: Position, end: Position): PathResult {
    const goStraight = (reason: keyof typeof PathFinderError): PathResult => ({
      path: lineString([start, end]),
      distance: geoDistance(start, end),
      success: false,
      error: PathFinderError[reason],
    });
    if (this.isTimedOut()) return goStraight('TimedOut');
    if (this.isTooFarFromRivers) return goStraight('TooFarFromRivers');
    try {
      const stretches = dijkstra(this.network, coordToKey(start), coordToKey(end));
      if (!stretches?.length) return goStraight('NoPath');
      const points = stretches.flatMap((stretch) => stretch.points.slice(1));
      const path = lineString([start, ...points.slice(0, -1), end]);
      return { path, distance: formatDistance(geoLength(path)), success: true };
    } catch (error) {
      console.error(error);
      return goStraight('Unknown');
    }
  }
}
