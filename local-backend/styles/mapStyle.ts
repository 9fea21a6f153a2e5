import type { StyleSpecification } from '@maplibre/maplibre-gl-style-spec';

import { ground } from './ground';
import { labels } from './labels';
import { lookOf } from './looks';
import { roads } from './roads';

/** The document of a published map style. */
export const mapStyle = (account: string, id: string): StyleSpecification | undefined => {
  const look = lookOf(account, id);
  if (!look) return undefined;
  return {
    version: 8,
    name: id,
    glyphs: 'mapbox://fonts/mapbox/{fontstack}/{range}.pbf',
    sprite: 'mapbox://sprites/mapbox/outdoors-v12',
    sources: {
      composite: { type: 'vector', url: 'mapbox://mapbox.mapbox-streets-v8,mapbox.mapbox-terrain-v2' },
      ...(look.satellite
        ? { satellite: { type: 'raster', url: 'mapbox://mapbox.satellite', tileSize: 256 } }
        : { elevation: { type: 'raster-dem', url: 'mapbox://mapbox.mapbox-terrain-dem-v1', tileSize: 512 } }),
    },
    layers: [...ground(look), ...roads(look), ...labels(look)],
  };
};
