import { gzipSync } from 'node:zlib';

import { geoJSONToTile } from '@maplibre/geojson-vt';
import { fromGeojsonVt } from '@maplibre/vt-pbf';
import { featureCollection } from '@turf/helpers';
import type { Feature } from 'geojson';

import { type TileFeatures } from './layer';
import { layersOf } from './tilesets';

const encode = (layers: Map<string, TileFeatures>): Buffer | undefined => {
  const filled = [...layers].filter(([, features]) => features.length > 0);
  if (filled.length === 0) return undefined;
  const tile = Object.fromEntries(filled.map(([name, features]) => [name, { features }]));
  return gzipSync(fromGeojsonVt(tile, { version: 2, extent: 4096 }));
};

/** A gzipped tile of one tileset, or of several joined by commas; nothing where it would be empty. */
export const vectorTile = (ids: string, z: number, x: number, y: number): Buffer | undefined => {
  const layers = new Map<string, TileFeatures>();
  for (const { name, tile } of ids.split(',').flatMap(layersOf))
    layers.set(name, [...(layers.get(name) ?? []), ...tile(z, x, y)]);
  return encode(layers);
};

/** A gzipped tile of features that change, such as a user's routes. */
export const tileOf = (name: string, features: Feature[], z: number, x: number, y: number) =>
  encode(
    new Map([
      [
        name,
        geoJSONToTile(featureCollection(features), z, x, y, { maxZoom: 18, clip: true, buffer: 64 }).features,
      ],
    ]),
  );
