/** A number from 0 to 1 that is always the same for the same cell. */
export const hash = (x: number, y: number): number => {
  let h = (Math.imul(x, 374761393) + Math.imul(y, 668265263)) | 0;
  h = Math.imul(h ^ (h >>> 13), 1274126177);
  return ((h ^ (h >>> 16)) >>> 0) / 4294967296;
};

/** Soft, random hills between 0 and 1, one for each whole step. */
export const noise = (x: number, y: number): number => {
  const column = Math.floor(x);
  const row = Math.floor(y);
  const u = x - column;
  const v = y - row;
  const s = u * u * (3 - 2 * u);
  const t = v * v * (3 - 2 * v);
  const upper = hash(column, row) * (1 - s) + hash(column + 1, row) * s;
  const lower = hash(column, row + 1) * (1 - s) + hash(column + 1, row + 1) * s;
  return upper * (1 - t) + lower * t;
};

/** Bent and turned noise: wide, flowing shapes as of clouds and winds, in which no grid shows. */
export const flowingNoise = (x: number, y: number): number => {
  const u = x + 1.4 * noise(y * 0.9 + 7, x * 0.9);
  const v = y + 1.4 * noise(x * 0.9 + 31, y * 0.9 + 5);
  return (
    noise(u * 0.8 + v * 0.6, v * 0.8 - u * 0.6) * 0.55 +
    noise(u * 1.5 - v * 1.2, v * 1.5 + u * 1.2) * 0.3 +
    noise(u * 2.4 + v * 3.1, v * 2.4 - u * 3.1) * 0.15
  );
};
