import { grid, heights } from '../region';
import { latitudeAt, longitudeAt } from './mercator';

const { box } = grid;

/** Land outside the sample region. */
const plain = 1450;
/** How many degrees the region takes to sink to the plain at its edge. */
const slope = 0.09;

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

/** The share of each of four neighbours in a smooth curve (a cubic B-spline). */
const shares = (t: number, into: Float32Array, at: number) => {
  into[at] = (1 - t) ** 3 / 6;
  into[at + 1] = (3 * t ** 3 - 6 * t ** 2 + 4) / 6;
  into[at + 2] = (-3 * t ** 3 + 3 * t ** 2 + 3 * t + 1) / 6;
  into[at + 3] = t ** 3 / 6;
};

const clamp = (value: number, most: number) => Math.max(0, Math.min(most, value));
const smooth = (t: number) => t * t * (3 - 2 * t);
/** 0 outside the region, rising to 1 within it. */
const inside = (value: number, low: number, high: number) =>
  smooth(clamp(Math.min(value - low, high - value) / slope, 1));

/** Metres above the sea for each pixel of a tile and for one more on every side. */
export const terrain = (z: number, x: number, y: number, size: number): Float32Array => {
  const side = size + 2;
  const result = new Float32Array(side * side);
  const cellsPerPixel = ((360 / 2 ** z / size) * (grid.nx - 1)) / (box.e - box.w);
  const { nx, ny, data } = levels[clamp(Math.round(Math.log2(cellsPerPixel)), levels.length - 1)]!;

  const columns = new Int32Array(side);
  const columnShares = new Float32Array(side * 4);
  const columnInside = new Float32Array(side);
  for (let i = 0; i < side; i++) {
    const longitude = longitudeAt(z, x + (i - 0.5) / size);
    const at = ((longitude - box.w) / (box.e - box.w)) * (nx - 1);
    columns[i] = Math.floor(at);
    shares(at - Math.floor(at), columnShares, i * 4);
    columnInside[i] = inside(longitude, box.w, box.e);
  }

  const line = new Float32Array(nx);
  const rowShares = new Float32Array(4);
  const first = clamp(columns[0]! - 1, nx - 1);
  const last = clamp(columns[side - 1]! + 2, nx - 1);
  for (let j = 0; j < side; j++) {
    const latitude = latitudeAt(z, y + (j - 0.5) / size);
    const rowInside = inside(latitude, box.s, box.n);
    if (rowInside === 0) {
      result.fill(plain, j * side, (j + 1) * side);
      continue;
    }
    const at = ((box.n - latitude) / (box.n - box.s)) * (ny - 1);
    const row = Math.floor(at);
    shares(at - row, rowShares, 0);
    const [a, b, c, d] = [-1, 0, 1, 2].map((step) => clamp(row + step, ny - 1) * nx) as [
      number,
      number,
      number,
      number,
    ];
    for (let i = first; i <= last; i++)
      line[i] =
        rowShares[0]! * data[a + i]! +
        rowShares[1]! * data[b + i]! +
        rowShares[2]! * data[c + i]! +
        rowShares[3]! * data[d + i]!;
    for (let i = 0; i < side; i++) {
      const share = rowInside * columnInside[i]!;
      const column = columns[i]!;
      result[j * side + i] =
        share === 0
          ? plain
          : plain * (1 - share) +
            share *
              (columnShares[i * 4]! * line[clamp(column - 1, nx - 1)]! +
                columnShares[i * 4 + 1]! * line[clamp(column, nx - 1)]! +
                columnShares[i * 4 + 2]! * line[clamp(column + 1, nx - 1)]! +
                columnShares[i * 4 + 3]! * line[clamp(column + 2, nx - 1)]!);
    }
  }
  return result;
};
