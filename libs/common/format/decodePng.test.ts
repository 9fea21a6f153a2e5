import { PNG } from 'pngjs';
import { expect, test } from 'vitest';

import { decodePng } from './decodePng';

const picture = new PNG({ width: 90, height: 70 });
// Smooth stretches, noise and long runs, so that every kind of code comes up.
picture.data.forEach((_, at) => {
  const value = [at >> 5, (at * at) % 251, 7][Math.floor(at / 3000) % 3]!;
  picture.data[at] = at % 4 === 3 ? 255 : value;
});

test.each([
  { filterType: 0, deflateLevel: 0 },
  { filterType: 1, deflateStrategy: 4 },
  { filterType: 2, deflateStrategy: 0 },
  { filterType: 3, colorType: 2 as const },
  { filterType: 4, deflateStrategy: 1 },
])('reads the bytes of a picture written with %o', (options) => {
  const { width, height, data } = decodePng(new Uint8Array(PNG.sync.write(picture, options)));
  expect([width, height, picture.data.equals(data)]).toEqual([90, 70, true]);
});

test('refuses half a picture, and what is none', () => {
  const file = new Uint8Array(PNG.sync.write(picture));
  expect(() => decodePng(file.subarray(0, file.length / 2))).toThrow(/too early/);
  expect(() => decodePng(new Uint8Array(100))).toThrow(/no PNG/);
});
