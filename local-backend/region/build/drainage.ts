import { hash } from '../../raster/noise';
import { LowestFirst } from './LowestFirst';

export interface Drainage {
  /** The cell that each cell's water runs to; -1 at the edge, where it leaves. */
  down: Int32Array;
  /** How many cells' water runs through each cell. */
  flow: Float32Array;
  /** The ground with its pits filled up to where they spill over. */
  filled: Float32Array;
  /** All cells, each after the one it runs down to. */
  order: Int32Array;
}

/**
 * Floods the ground from its edge inwards, so that every cell finds a way out that never climbs.
 * Each cell then runs to about the steepest side: by the exact one, all brooks would run in straight lines.
 */
export const drain = (heights: Float32Array, columns: number): Drainage => {
  const count = heights.length;
  const rows = count / columns;
  const filled = Float32Array.from(heights);
  const down = new Int32Array(count).fill(-1);
  const seen = new Uint8Array(count);
  const order = new Int32Array(count);
  const shore = new LowestFirst();
  for (let cell = 0; cell < count; cell++) {
    const column = cell % columns;
    if (column > 0 && column < columns - 1 && cell >= columns && cell < count - columns) continue;
    seen[cell] = 2;
    shore.push(cell, filled[cell]!);
  }

  let reached = 0;
  while (shore.size > 0) {
    const cell = shore.pop();
    order[reached++] = cell;
    const height = filled[cell]!;
    const column = cell % columns;
    const row = Math.floor(cell / columns);
    let steepest = 0;
    for (let y = Math.max(0, row - 1); y <= Math.min(rows - 1, row + 1); y++) {
      for (let x = Math.max(0, column - 1); x <= Math.min(columns - 1, column + 1); x++) {
        const next = y * columns + x;
        if (!seen[next]) {
          seen[next] = 1;
          if (filled[next]! <= height) filled[next] = height + 2e-3;
          shore.push(next, filled[next]!);
        } else if (seen[cell] === 1 && filled[next]! < height) {
          const distance = x !== column && y !== row ? Math.SQRT2 : 1;
          const slope = ((height - filled[next]!) / distance) * (0.6 + hash(cell, next));
          if (slope <= steepest) continue;
          steepest = slope;
          down[cell] = next;
        }
      }
    }
  }

  const flow = new Float32Array(count).fill(1);
  for (let i = count - 1; i >= 0; i--) {
    const cell = order[i]!;
    const next = down[cell]!;
    if (next >= 0) flow[next] = flow[next]! + flow[cell]!;
  }
  return { down, flow, filled, order };
};
