import type { LayerSpecification } from '@maplibre/maplibre-gl-style-spec';

import {
  byZoom,
  elevation,
  type Expression,
  fill,
  font,
  hasClass,
  inFeet,
  inked,
  line,
  symbol,
} from './expressions';

const contour = '#B37F33';
const round = { 'line-cap': 'round', 'line-join': 'round' } as const;

/** Every 80 metres a line is drawn stronger and tells its height. */
const isIndexLine: Expression = ['==', ['%', ['to-number', elevation], 80], 0];

export const waterAndRelief: LayerSpecification[] = [
  line('waterway-river', 'waterway', {
    filter: hasClass('river'),
    layout: round,
    paint: { 'line-color': '#a0d0e0', 'line-width': byZoom([8, 1.5], [14, 4]) },
  }),
  line('waterway-stream', 'waterway', {
    filter: hasClass('stream', 'canal'),
    layout: round,
    paint: { 'line-color': '#a8d4e4', 'line-width': byZoom([10, 0.5], [14, 2]) },
  }),
  line('contour-line', 'contour', {
    filter: ['!', isIndexLine],
    paint: {
      'line-color': contour,
      'line-width': byZoom([11, 0.6], [14, 0.8], [16, 1]),
      'line-opacity': byZoom([11, 0], [12, 0.5], [14, 0.6], [16, 0.7]),
    },
  }),
  fill('water', 'water', { paint: { 'fill-color': '#b8dce8' } }),
  line('water-outline', 'water', {
    paint: {
      'line-color': '#0391E3',
      'line-width': byZoom([6, 0], [8, 0.5], [14, 1]),
      'line-opacity': 0.8,
    },
  }),
  {
    id: 'hillshade',
    type: 'hillshade',
    source: 'mapbox-dem-hillshade',
    paint: {
      'hillshade-illumination-direction': 315,
      'hillshade-illumination-anchor': 'viewport',
      'hillshade-exaggeration': 0.9,
      'hillshade-shadow-color': '#2a3a2a',
      'hillshade-highlight-color': '#ffffff',
      'hillshade-accent-color': '#3a4a3a',
    },
  },
  line('contour-line-index', 'contour', {
    filter: isIndexLine,
    paint: {
      'line-color': contour,
      'line-width': byZoom([11, 1], [14, 1.3], [16, 1.6]),
      'line-opacity': byZoom([11, 0], [12, 0.6], [14, 0.7], [16, 0.8]),
    },
  }),
  symbol('contour-label', 'contour', {
    filter: isIndexLine,
    layout: {
      'symbol-placement': 'line',
      'text-field': inFeet('ft'),
      'text-font': font('Medium'),
      'text-max-angle': 25,
      'text-padding': 5,
      'text-size': byZoom([13, 9], [16, 11]),
    },
    paint: inked('#8a5f22', { 'text-opacity': byZoom([13, 0], [14, 0.8]) }),
  }),
];
