import { contours } from 'd3-contour';
import type { MultiPolygon, Polygon, Position } from 'geojson';
import polylabel from 'polylabel';

import { noise } from '../raster/noise';

const kmPerDegree = 111.2;

/** The place inside an area that is farthest from its edge. */
export const middleOf = ({ coordinates }: Polygon): Position => [
  ...polylabel(coordinates as [number, number][][], 0.001),
];

/** A round area with an uneven edge, as of a fire or a pond. */
export const blob = ([lon = 0, lat = 0]: Position, kilometres: number): Polygon => {
  const stretch = Math.cos((lat * Math.PI) / 180);
  const ring = Array.from({ length: 60 }, (_, i): Position => {
    const angle = (i / 60) * 2 * Math.PI;
    const [east, north] = [Math.cos(angle), Math.sin(angle)];
    const radius =
      (kilometres / kmPerDegree) * (0.6 + 0.8 * noise(east * 2.5 + lon * 50, north * 2.5 + lat * 50));
    return [lon + (east * radius) / stretch, lat + north * radius];
  });
  return { type: 'Polygon', coordinates: [[...ring, ring[0]!]] };
};

interface Frame {
  west: number;
  north: number;
  /** Degrees from one sample to the next. */
  step: number;
  columns: number;
  rows: number;
}

/** Where a value, asked for at every step, is above zero. */
export const areaWhere = (
  { west, north, step, columns, rows }: Frame,
  value: (lon: number, lat: number) => number,
): MultiPolygon => {
  const values = Array.from({ length: columns * rows }, (_, i) =>
    value(west + (i % columns) * step, north - Math.floor(i / columns) * step),
  );
  const [area] = contours().size([columns, rows]).thresholds([0])(values);
  const place = ([x = 0, y = 0]: Position) => [west + (x - 0.5) * step, north - (y - 0.5) * step];
  return {
    type: 'MultiPolygon',
    coordinates: area!.coordinates.map((rings) => rings.map((ring) => ring.map(place))),
  };
};
