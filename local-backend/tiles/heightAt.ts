import { grid, heights } from '../region';

const { box, nx, ny } = grid;

const within = (share: number, count: number) => Math.min(count - 1.001, Math.max(0, share * (count - 1)));
const blend = (a: number, b: number, share: number) => a + (b - a) * share;

/** Metres above the sea, blended from the four nearest points of the grid; beyond its edge, those of the edge. */
export const heightAt = (lon: number, lat: number) => {
  const x = within((lon - box.w) / (box.e - box.w), nx);
  const y = within((box.n - lat) / (box.n - box.s), ny);
  const at = Math.floor(y) * nx + Math.floor(x);
  const upper = blend(heights[at]!, heights[at + 1]!, x % 1);
  const lower = blend(heights[at + nx]!, heights[at + nx + 1]!, x % 1);
  return blend(upper, lower, y % 1);
};
