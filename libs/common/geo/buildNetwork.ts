import type { Position } from 'geojson';

import type { Edge, Graph } from './dijkstra';
import { geoDistance } from './distances';
import { getIntersections, type Joint } from './getIntersections';
import { verticesBetween } from './nearestOnLine';
import { snapEndpoints } from './snapEndpoints';

/** A piece of a line between two joints. It weighs its length in miles. */
export interface Stretch extends Edge {
  /** All points on the way, both ends included. */
  points: Position[];
}

/** The same for points less than 10 cm apart. */
export const coordToKey = ([x = 0, y = 0]: Position) => `${x.toFixed(6)},${y.toFixed(6)}`;

const milesAlong = (points: Position[]) =>
  points.reduce((miles, point, index) => miles + geoDistance(points[index - 1] ?? point, point), 0);

/**
 * Joins the lines where they cross or touch, and where their ends nearly meet. Only these places become nodes: far
 * fewer than the lines have vertices. Ends near one of the fixed points move onto it.
 */
export const buildNetwork = (
  lines: Position[][],
  fixed: Position[],
  touchingMeters: number,
): Graph<Stretch> => {
  const network: Graph<Stretch> = new Map();
  const leave = (from: string, stretch: Stretch) => {
    const known = network.get(from);
    if (known) known.push(stretch);
    else network.set(from, [stretch]);
  };
  const add = (points: Position[]) => {
    const [from, to] = [coordToKey(points[0]!), coordToKey(points.at(-1)!)];
    if (from === to) return; // no way leads through a loop
    const weight = milesAlong(points);
    leave(from, { target: to, weight, points });
    leave(to, { target: from, weight, points: points.toReversed() });
  };

  const joints: Joint[][] = lines.map(() => []);
  for (const joint of getIntersections(lines, touchingMeters)) joints[joint.line]!.push(joint);
  const ends = snapEndpoints(lines, fixed);
  lines.forEach((line, index) => {
    const [first, last] = ends[index]!;
    const stops = [
      { position: 0, point: first },
      // A joint at an end stays one, also when the end itself moves away.
      ...joints[index]!.toSorted((a, b) => a.position - b.position),
      { position: line.length - 1, point: last },
    ];
    stops.reduce((from, to) => {
      add([from.point, ...verticesBetween(line, from, to), to.point]);
      return to;
    });
  });
  return network;
};
