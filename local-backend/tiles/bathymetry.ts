import { featureCollection } from '@turf/helpers';
import type { Position } from 'geojson';

import { depths } from '../region';
import { layer, type TileLayer, withProperties } from './layer';
import { blob } from './shapes';

/** One lake for each state: its tileset, the name that the state gives to depth, and the deepest line. */
const states: [id: string, property: string, deepest: number, centre: Position][] = [
  ['msBathPoly', 'abs_depth', 80, [-89.63, 34.5]],
  ['flBathPoly', 'depth', 30, [-81.37, 29.28]],
  ['miBathPoly', 'depth', 100, [-85.95, 44.9]],
  ['newhampshireBathymetry', 'DEPTH', 100, [-71.36, 43.6]],
  ['massBathymetry', 'DEPTH', 100, [-71.87, 42.37]],
  ['massIsolinesBath', 'DEPTH', 100, [-71.87, 42.37]],
  ['ctBathymetry', 'DEPTH_FT', 60, [-73.45, 41.45]],
  ['washingtonBath', 'Depth', 120, [-122.26, 47.62]],
  ['oklahomaBath', 'depth', -90, [-96.75, 33.95]],
];

const invented = ([id, property, deepest, centre]: (typeof states)[number]): TileLayer =>
  layer(id, () =>
    featureCollection(
      [0, 0.2, 0.4, 0.6, 0.8].map((share) => {
        const area = blob(centre, 4 * (1 - share));
        const isLine = id.includes('Isolines');
        return {
          type: 'Feature',
          properties: { [property]: deepest * share },
          geometry: isLine ? { type: 'LineString', coordinates: area.coordinates[0]! } : area,
        };
      }),
    ),
  );

/** By tileset, which each hold one layer of the same name. */
export const depthLayers: Record<string, TileLayer> = {
  montanaBath: layer(
    'montanaBath',
    withProperties(depths, ({ feet }) => ({ CONTOUR: feet })),
  ),
  ...Object.fromEntries(states.map((state) => [state[0], invented(state)])),
};
