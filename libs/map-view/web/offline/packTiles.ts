/*
 * Turns a box into tiles in two steps. `tileRanges` gives a rectangle of columns and rows for each
 * zoom; from it `countTiles` gets the total by arithmetic alone, and `tileAddresses` writes each
 * address out. So a caller can check the total before it builds a long list.
 */
import { tileColumn, tileRow } from '@libs/common/geo/tiles';

import type { PackOptions } from '../../offlineTypes';

type TileRange = { zoom: number; west: number; east: number; north: number; south: number };

/** The tiles that cover the pack's box, one range for each zoom that the tileset has. */
export const tileRanges = (
  { bounds: [one, other], minZoom = 0, maxZoom = 14 }: Pick<PackOptions, 'bounds' | 'minZoom' | 'maxZoom'>,
  { minzoom = 0, maxzoom = 22 }: { minzoom?: number; maxzoom?: number },
): TileRange[] => {
  const [west, east] = [one[0]!, other[0]!].toSorted((a, b) => a - b) as [number, number];
  // Rows grow southwards, so the northern edge gives the lower row number.
  const [south, north] = [one[1]!, other[1]!].toSorted((a, b) => a - b) as [number, number];
  const ranges: TileRange[] = [];
  // Zooms that don't overlap, such as 10 to 14 and 0 to 8, give no ranges.
  for (let zoom = Math.max(minZoom, minzoom); zoom <= Math.min(maxZoom, maxzoom); zoom += 1)
    ranges.push({
      zoom,
      west: tileColumn(west, zoom),
      east: tileColumn(east, zoom),
      north: tileRow(north, zoom),
      south: tileRow(south, zoom),
    });
  return ranges;
};

/**
 * Both ends belong to the range: columns 1 to 2 in row 1 make 2 × 1 = 2 tiles.
 */
export const countTiles = (ranges: TileRange[]) =>
  ranges.reduce((sum, { west, east, north, south }) => sum + (east - west + 1) * (south - north + 1), 0);

export const tileAddresses = (template: string, ranges: TileRange[]): string[] => {
  const addresses: string[] = [];
  for (const { zoom, west, east, north, south } of ranges)
    for (let x = west; x <= east; x += 1)
      for (let y = north; y <= south; y += 1)
        addresses.push(
          template.replace('{z}', String(zoom)).replace('{x}', String(x)).replace('{y}', String(y)),
        );
  return addresses;
};
