import type { LayerSpecification } from '@maplibre/maplibre-gl-style-spec';

import {
  byZoom,
  englishName,
  type Expression,
  fill,
  font,
  hasClass,
  inked,
  inSteps,
  line,
  name,
  symbol,
} from './expressions';

const publicLand = '#6b8c44';

/** Land cover gives way to the terrain as the user comes closer. */
const cover = (id: string, layer: string, classes: string[], color: string, opacity: number) =>
  fill(id, layer, {
    filter: hasClass(...classes),
    paint: {
      'fill-color': byZoom([6, color], [12, '#ffffff']),
      'fill-opacity': opacity,
      'fill-antialias': false,
    },
  });

/** From which zoom each kind of public land has its name; others never have. */
const parkNames: Expression = [
  '>=',
  ['zoom'],
  [
    'match',
    ['get', 'type'],
    'national_park',
    3,
    ['national_forest', 'national_monument'],
    8,
    ['state_forest', 'state_park', 'wilderness', 'nature_reserve'],
    10,
    99,
  ],
];

/** Large parks have their name in the middle, small ones below their point. */
const parkLayout = (large: string | number, small: string | number) =>
  inSteps(
    ['zoom'],
    ['case', ['<', ['get', 'sizerank'], 5], large, small],
    [17, ['case', ['<', ['get', 'sizerank'], 13], large, small]],
  );

export const land: LayerSpecification[] = [
  { id: 'background', type: 'background', paint: { 'background-color': '#e8e4dc' } },
  cover('landcover-grass', 'landcover', ['grass'], '#cfdcb2', 0.5),
  cover('landcover-wood', 'landcover', ['wood'], '#b4cb94', 0.6),
  cover('landcover-scrub', 'landcover', ['scrub'], '#c8d3a4', 0.2),
  cover('landcover-crop', 'landcover', ['crop'], '#dfe0b4', 0.4),
  fill('national-park-fill', 'landuse_overlay', {
    filter: hasClass('national_park'),
    paint: { 'fill-color': byZoom([10, '#c5d4a8'], [12, '#d8e2c4']), 'fill-opacity': 0.45 },
  }),
  line('national-park-outline', 'landuse_overlay', {
    filter: hasClass('national_park'),
    paint: {
      'line-color': '#8fac66',
      'line-width': byZoom([8, 0.2], [12, 1]),
      'line-opacity': byZoom([12, 1], [14, 0]),
    },
  }),
  symbol('national-park-label', 'landuse_overlay', {
    minzoom: 6,
    filter: ['all', hasClass('national_park'), parkNames],
    layout: {
      'text-field': name,
      'text-font': font('Bold'),
      'text-transform': 'uppercase',
      'text-letter-spacing': 0.1,
      'text-max-width': 8,
      'text-size': byZoom([8, 10], [10, 12], [14, 14]),
    },
    paint: inked(publicLand, { 'text-opacity': byZoom([8, 0], [9, 1]) }),
  }),
  symbol('park-label', 'poi_label', {
    minzoom: 6,
    filter: [
      'all',
      hasClass('park_like'),
      ['<=', ['get', 'filterrank'], inSteps(['zoom'], 1, [16, 2], [17, 3])],
    ],
    layout: {
      'text-field': englishName,
      'text-font': font('Bold'),
      'text-max-width': 8,
      'text-size': parkLayout(18, 12),
      'text-anchor': parkLayout('center', 'top'),
    },
    paint: inked(publicLand),
  }),
  cover('landuse-park-fill', 'landuse', ['park', 'pitch', 'grass'], '#c9dcab', 0.5),
  cover('state-park-fill', 'landuse', ['park'], '#bdd39b', 0.55),
  line('state-park-outline', 'landuse', {
    filter: hasClass('park'),
    paint: { 'line-color': '#9ab873', 'line-width': byZoom([10, 0.8], [14, 2]), 'line-opacity': 0.6 },
  }),
  fill('landcover-snow', 'landcover', {
    filter: hasClass('snow'),
    paint: { 'fill-color': '#ffffff', 'fill-opacity': 0.9 },
  }),
  fill('cemetery', 'landuse', {
    filter: hasClass('cemetery'),
    paint: { 'fill-color': '#d5dfc6', 'fill-opacity': 0.4 },
  }),
];
