/*
 * Sends a box across longitude 0 through the ranges, addresses and count, then swaps its corners.
 */
import { countTiles, tileAddresses, tileRanges } from './packTiles';

test('a pack holds the tiles of its box at each zoom that the tileset has, whichever corners are given', () => {
  const area = { minZoom: 1, maxZoom: 9 };
  const zooms = { minzoom: 1, maxzoom: 2 };
  const ranges = tileRanges(
    {
      ...area,
      bounds: [
        [10, 60],
        [-10, 50],
      ],
    },
    zooms,
  );
  // Both latitudes share a row at each zoom, and the tileset's highest zoom 2 wins over the pack's
  // 9.
  expect(tileAddresses('{z}/{x}/{y}', ranges)).toEqual(['1/0/0', '1/1/0', '2/1/1', '2/2/1']);
  expect(countTiles(ranges)).toBe(4);
  expect(
    tileRanges(
      {
        ...area,
        bounds: [
          [-10, 50],
          [10, 60],
        ],
      },
      zooms,
    ),
  ).toEqual(ranges);
});
