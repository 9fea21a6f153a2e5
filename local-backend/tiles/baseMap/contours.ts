import { contours } from 'd3-contour';
import type { Feature, Position } from 'geojson';

import { terrain } from '../../raster/terrain';
import { heightAt } from '../heightAt';
import type { TileFeatures, TileLayer } from '../layer';

/** Samples to a tile's side. */
const samples = 64;
const extent = 4096;

/** Metres from one line to the next. */
const intervalAt = (z: number) => (z >= 13 ? 20 : 40);

/** The outer edge of the samples closes the areas; it is no line of the land. */
const isEdge = ([x = 0, y = 0]: Position) => Math.min(x, y) < 0.5 || Math.max(x, y) > samples + 1.5;

const toTile = (samplesAway: number) => Math.round(((samplesAway - 1) / samples) * extent);

const openLines = (ring: Position[]): [number, number][][] => {
  const lines: [number, number][][] = [[]];
  for (const point of ring) {
    if (isEdge(point)) lines.push([]);
    else lines.at(-1)!.push([toTile(point[0]!), toTile(point[1]!)]);
  }
  return lines.filter((line) => line.length > 1);
};

/** Drawn for each tile from the heights that the relief is drawn from, so that the two always agree. */
const tile = (z: number, x: number, y: number): TileFeatures => {
  if (z < 9) return [];
  const heights = [...terrain(z, x, y, samples)];
  const interval = intervalAt(z);
  const lowest = Math.ceil(Math.min(...heights) / interval);
  const highest = Math.floor(Math.max(...heights) / interval);
  const levels = Array.from({ length: Math.max(0, highest - lowest + 1) }, (_, i) => (lowest + i) * interval);
  return contours()
    .size([samples + 2, samples + 2])
    .thresholds(levels)(heights)
    .flatMap(({ value, coordinates }) => {
      const geometry = coordinates.flat().flatMap(openLines);
      return geometry.length > 0 ? [{ type: 2 as const, tags: { ele: value }, geometry }] : [];
    });
};

/** The line just below a place, which says how high it lies. */
export const contourBelow = (lon: number, lat: number): Feature => ({
  type: 'Feature',
  properties: { ele: Math.floor(heightAt(lon, lat) / 10) * 10 },
  geometry: { type: 'Point', coordinates: [lon, lat] },
});

export const contourLayer: TileLayer = { name: 'contour', tile, features: () => [] };
