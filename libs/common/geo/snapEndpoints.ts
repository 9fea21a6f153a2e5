import type { Position } from 'geojson';

import { geoDistance } from './distances';

const endpointSnapToleranceMeters = 8;

/**
 * The first and the last point of each line. Where several lie within 8 metres of each other, or of one of
 * the fixed points, all of them become the same.
 */
export const snapEndpoints = (lines: Position[][], fixed: Position[]) => {
  // By rows from south to north, each 8 metres high, so that only three rows need a look.
  const rows = new Map<number, Position[]>();
  const rowOf = ([, y = 0]: Position) => Math.floor((y * 111_000) / endpointSnapToleranceMeters);
  const keep = (point: Position) => {
    const row = rows.get(rowOf(point));
    if (row) row.push(point);
    else rows.set(rowOf(point), [point]);
    return point;
  };
  const snap = (point: Position) => {
    let least = endpointSnapToleranceMeters;
    let nearest: Position | undefined;
    for (const row of [-1, 0, 1])
      for (const kept of rows.get(rowOf(point) + row) ?? []) {
        const meters = geoDistance(kept, point, 'meters');
        if (meters > least) continue;
        least = meters;
        nearest = kept;
      }
    return nearest ?? keep(point);
  };
  fixed.forEach(keep);
  return lines.map((line) => [snap(line[0]!), snap(line.at(-1)!)] as const);
};
