import { grid, heights } from '../region';
import { latitudeAt, longitudeAt } from './mercator';

const { box } = grid;

interface Level {
  nx: number;
  ny: number;
  data: Float32Array;
}

/** Half as many points each way, so that a tile of a wide area doesn't flicker between single heights. */
const halved = ({ nx, ny, data }: Level): Level => {
  const half = { nx: nx >> 1, ny: ny >> 1, data: new Float32Array((nx >> 1) * (ny >> 1)) };
  for (let y = 0; y < half.ny; y++)
    for (let x = 0; x < half.nx; x++) {
      const at = 2 * y * nx + 2 * x;
      half.data[y * half.nx + x] = (data[at]! + data[at + 1]! + data[at + nx]! + data[at + nx + 1]!) / 4;
    }
  return half;
};

const levels: Level[] = [{ nx: grid.nx, ny: grid.ny, data: Float32Array.from(heights) }];
while (levels.length < 7) levels.push(halved(levels.at(-1)!));

/** Beyond its edges the sample region goes on as in a mirror, so that mountains don't end at a line. */
const mirrored = (index: number, count: number) => {
  const at = ((index % (2 * count)) + 2 * count) % (2 * count);
  return at < count ? at : 2 * count - 1 - at;
};

/** What the land far away from the region sinks to. */
const plain = 1350;
/** 1 in the region and near it, 0 from six degrees away on. */
const nearness = (degrees: number, low: number, high: number) => {
  const t = Math.max(0, 1 - Math.max(0, low - degrees, degrees - high) / 6);
  return t * t * (3 - 2 * t);
};

/** Where a share of the region's width or height lies among a level's cells. */
const cellAt = (share: number, count: number, level: number) =>
  (share * (count - 1) + 0.5) / 2 ** level - 0.5;

/** The share of each of four neighbours in a smooth curve (a cubic B-spline). */
const setShares = (t: number, shares: Float32Array, at: number) => {
  shares[at] = (1 - t) ** 3 / 6;
  shares[at + 1] = (3 * t ** 3 - 6 * t ** 2 + 4) / 6;
  shares[at + 2] = (-3 * t ** 3 + 3 * t ** 2 + 3 * t + 1) / 6;
  shares[at + 3] = t ** 3 / 6;
};

/** Metres above the sea for each pixel of a tile and for one more on every side. */
export const terrain = (z: number, x: number, y: number, size: number): Float32Array => {
  const side = size + 2;
  const result = new Float32Array(side * side);
  const cellsPerPixel = ((360 / 2 ** z / size) * grid.nx) / (box.e - box.w);
  const level = Math.max(0, Math.min(levels.length - 1, Math.round(Math.log2(cellsPerPixel))));
  const { nx, ny, data } = levels[level]!;

  const columns = new Int32Array(side * 4);
  const columnShares = new Float32Array(side * 4);
  const columnNearness = new Float32Array(side);
  for (let i = 0; i < side; i++) {
    const longitude = longitudeAt(z, x + (i - 0.5) / size);
    columnNearness[i] = nearness(longitude, box.w, box.e);
    const at = cellAt((longitude - box.w) / (box.e - box.w), grid.nx, level);
    setShares(at - Math.floor(at), columnShares, i * 4);
    for (let k = 0; k < 4; k++) columns[i * 4 + k] = mirrored(Math.floor(at) + k - 1, nx);
  }
  const first = columns.reduce((least, column) => Math.min(least, column));
  const last = columns.reduce((most, column) => Math.max(most, column));

  const line = new Float32Array(nx);
  const rowShares = new Float32Array(4);
  for (let j = 0; j < side; j++) {
    const latitude = latitudeAt(z, y + (j - 0.5) / size);
    const rowNearness = nearness(latitude, box.s, box.n);
    const at = cellAt((box.n - latitude) / (box.n - box.s), grid.ny, level);
    setShares(at - Math.floor(at), rowShares, 0);
    line.fill(0);
    for (let k = 0; k < 4; k++) {
      const row = mirrored(Math.floor(at) + k - 1, ny) * nx;
      const share = rowShares[k]!;
      for (let i = first; i <= last; i++) line[i]! += share * data[row + i]!;
    }
    for (let i = 0; i < side; i++) {
      const height =
        columnShares[i * 4]! * line[columns[i * 4]!]! +
        columnShares[i * 4 + 1]! * line[columns[i * 4 + 1]!]! +
        columnShares[i * 4 + 2]! * line[columns[i * 4 + 2]!]! +
        columnShares[i * 4 + 3]! * line[columns[i * 4 + 3]!]!;
      result[j * side + i] = plain + (height - plain) * rowNearness * columnNearness[i]!;
    }
  }
  return result;
};
