import { contours } from 'd3-contour';
import type { Feature, MultiPolygon } from 'geojson';

import type { Cover, Peaks, Shades, ShadeProperties } from '../types';
import { cellSize, nx, ny, type Spot, spotOf, toLonLat } from './frame';
import { roundRing } from './line';
import { peakNames } from './names';
import { roughness } from './random';
import type { Terrain } from './terrain';

/** Areas are drawn on every fourth cell: fine enough for a tint. */
const step = 4;
const columns = nx / step;
const rows = ny / step;

const cellOf = (i: number) => Math.floor(i / columns) * step * nx + (i % columns) * step;

/** Kilometres to the edge of the region. */
const inland = (i: number) => {
  const [x, y] = [i % columns, Math.floor(i / columns)];
  return Math.min(x, y, columns - 1 - x, rows - 1 - y) * step * cellSize;
};

/** The area in which values are positive. */
const area = <P>(values: Float32Array, properties: P): Feature<MultiPolygon, P> => {
  const [shape] = contours().size([columns, rows]).thresholds([0])(values as unknown as number[]);
  const spot = ([x = 0, y = 0]: number[]): Spot => [(x - 0.5) * step * cellSize, (y - 0.5) * step * cellSize];
  const coordinates = shape!.coordinates
    .filter(([outer]) => outer!.length > 8)
    .map((rings) =>
      rings.filter((ring) => ring.length > 8).map((ring) => roundRing(ring.map(spot)).map(toLonLat)),
    );
  return { type: 'Feature', properties, geometry: { type: 'MultiPolygon', coordinates } };
};

/** Above zero where the ground of a class lies, by metres above the sea, kilometres to a river, and chance. */
const covers: Record<string, (height: number, away: number, chance: number) => number> = {
  grass: (height, away, chance) => Math.min(away - 1, (2400 - height) / 400) + (chance - 0.35) * 4,
  scrub: (height, away, chance) => Math.min(away - 2.5, (2100 - height) / 300) + (chance - 0.55) * 8,
  crop: (height, away, chance) => Math.min(3.5 - away, (1750 - height) / 100) + (chance - 0.5) * 6,
  wood: (height, away, chance) =>
    Math.min((height - 1800) / 250, (2850 - height) / 150, away - 2) + (chance - 0.42) * 5,
  snow: (height, _away, chance) => (height - 3250) / 200 + (chance - 0.5) * 2,
};

export const findCover = ({ heights, away }: Terrain): Cover => ({
  type: 'FeatureCollection',
  features: Object.entries(covers).map(([name, cover], kind) => {
    const values = new Float32Array(columns * rows);
    for (let i = 0; i < values.length; i++) {
      const cell = cellOf(i);
      const chance = roughness((i % columns) / 9 + kind * 40, Math.floor(i / columns) / 9, 4);
      // Nothing is known of the land around: the colours end in patches, not at a ruler's edge.
      const known = inland(i) / 4 - 3.5 * roughness((i % columns) / 12, Math.floor(i / columns) / 12 + 70, 4);
      values[i] = Math.min(cover(heights[cell]!, away[cell]!, chance), known);
    }
    return area(values, { class: name });
  }),
});

/** From how much light a slope is lit, or in shadow below 0. */
const shades: [light: number, name: ShadeProperties['class'], level: number][] = [
  [-0.05, 'shadow', 89],
  [-0.12, 'shadow', 78],
  [-0.2, 'shadow', 67],
  [-0.3, 'shadow', 56],
  [0.12, 'highlight', 90],
  [0.22, 'highlight', 94],
];

/** The slopes that lie in the light of a sun in the north-west, and those in shadow. */
export const findShades = ({ heights }: Terrain): Shades => {
  const light = new Float32Array(columns * rows);
  const run = 2 * step * cellSize * 1000 * Math.SQRT2;
  for (let i = 0; i < light.length; i++) {
    const [x, y] = [i % columns, Math.floor(i / columns)];
    if (x === 0 || y === 0 || x === columns - 1 || y === rows - 1) continue;
    const cell = cellOf(i);
    light[i] = (heights[cell + step * nx + step]! - heights[cell - step * nx - step]!) / run;
  }
  return {
    type: 'FeatureCollection',
    features: shades.map(([edge, name, level]) =>
      area(
        light.map((value) => (edge < 0 ? edge - value : value - edge)),
        { class: name, level },
      ),
    ),
  };
};

/** The highest points for ten kilometres around. */
export const findPeaks = ({ heights }: Terrain): Peaks => {
  const reach = Math.round(7 / (cellSize * step));
  const peaks: { spot: Spot; height: number }[] = [];
  for (let y = reach; y < rows - reach; y++)
    for (let x = reach; x < columns - reach; x++) {
      const height = heights[cellOf(y * columns + x)]!;
      if (height < 2500) continue;
      let isPeak = true;
      for (let near = y - reach; near <= y + reach && isPeak; near++)
        for (let beside = x - reach; beside <= x + reach && isPeak; beside++)
          isPeak = heights[cellOf(near * columns + beside)]! <= height;
      if (isPeak) peaks.push({ spot: spotOf(cellOf(y * columns + x)), height });
    }
  const highest = peaks.toSorted((a, b) => b.height - a.height).slice(0, peakNames.length);
  return {
    type: 'FeatureCollection',
    features: highest.map(({ spot, height }, i) => ({
      type: 'Feature',
      properties: {
        name: `${peakNames[i]} ${i % 4 === 3 ? 'Mountain' : 'Peak'}`,
        height: Math.round(height),
      },
      geometry: { type: 'Point', coordinates: toLonLat(spot) },
    })),
  };
};
