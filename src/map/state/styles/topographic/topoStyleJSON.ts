import type { StyleSpecification } from '@maplibre/maplibre-gl-style-spec';

import { featureNames } from './featureNames';
import { land } from './land';
import { countryNames, placeNames } from './placeNames';
import { reliefShades } from './reliefShades';
import { roadsAndBorders } from './roadsAndBorders';
import { settlements } from './settlements';
import { waterAndRelief } from './waterAndRelief';

const elevation = {
  type: 'raster-dem',
  url: 'mapbox://mapbox.mapbox-terrain-dem-v1',
  tileSize: 512,
  maxzoom: 14,
} as const;

const style: StyleSpecification = {
  version: 8,
  name: 'Quillmere Topo Light',
  metadata: { description: 'Quillmere topo basemap with contours in feet, public lands, and terrain' },
  sources: {
    composite: { type: 'vector', url: 'mapbox://mapbox.mapbox-streets-v8,mapbox.mapbox-terrain-v2' },
    'mapbox-dem': elevation,
    // Terrain and shaded relief can't share a source.
    'mapbox-dem-hillshade': elevation,
  },
  terrain: { source: 'mapbox-dem', exaggeration: 1.5 },
  sprite: 'mapbox://sprites/mapbox/outdoors-v12',
  glyphs: 'mapbox://fonts/mapbox/{fontstack}/{range}.pbf',
  layers: [
    ...land,
    ...waterAndRelief,
    ...roadsAndBorders,
    ...featureNames,
    ...settlements,
    ...placeNames,
    ...reliefShades,
    ...countryNames,
  ],
};

/** A light map on paper tones, quiet enough for the waters on top of it. The map view takes it as a text. */
export const topoStyleJSON = JSON.stringify(style);
