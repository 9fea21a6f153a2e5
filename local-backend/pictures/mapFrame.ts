import type { Position } from 'geojson';

import { columnAt, rowAt } from '../raster/mercator';

/** Zoom 0 shows the world on this many points. */
const worldSize = 512;

/** What part of the world a still map shows. */
export interface Frame {
  width: number;
  height: number;
  zoom: number;
  /** Where a place lies in the picture. */
  at: (place: Position) => [x: number, y: number];
}

const frame = (width: number, height: number, zoom: number, column: number, row: number): Frame => {
  const size = worldSize * 2 ** zoom;
  return {
    width,
    height,
    zoom,
    at: ([longitude = 0, latitude = 0]) => [
      (columnAt(0, longitude) - column) * size + width / 2,
      (rowAt(0, latitude) - row) * size + height / 2,
    ],
  };
};

export const frameAround = (
  width: number,
  height: number,
  [longitude = 0, latitude = 0]: Position,
  zoom: number,
) => frame(width, height, zoom, columnAt(0, longitude), rowAt(0, latitude));

/** A frame that holds all places with a margin around them. */
export const frameOf = (width: number, height: number, places: Position[], margin: number) => {
  const columns = places.map(([longitude = 0]) => columnAt(0, longitude));
  const rows = places.map(([, latitude = 0]) => rowAt(0, latitude));
  const [west, east, north, south] = [
    Math.min(...columns),
    Math.max(...columns),
    Math.min(...rows),
    Math.max(...rows),
  ];
  const fits = (space: number, share: number) =>
    Math.log2(Math.max(1, space - 2 * margin) / worldSize / share);
  const zoom = Math.min(fits(width, east - west), fits(height, south - north), 15);
  return frame(width, height, Math.max(0, zoom), (west + east) / 2, (north + south) / 2);
};
