import type { LayerSpecification } from '@maplibre/maplibre-gl-style-spec';

import { byZoom, fill, hasClass, line } from './expressions';

type Stops = Parameters<typeof byZoom>;

const casing = '#cfc6b4';

/** Roads are quiet: the waters are what the map is for. */
const road = (id: string, classes: string[], color: string, width: Stops, opacity: Stops) =>
  line(id, 'road', {
    minzoom: 6,
    filter: hasClass(...classes),
    layout: { 'line-cap': 'round', 'line-join': 'round' },
    paint: { 'line-color': color, 'line-width': byZoom(...width), 'line-opacity': byZoom(...opacity) },
  });

const minor = ['street', 'street_limited', 'service'];
const middle = ['secondary', 'tertiary'];
const major = ['motorway', 'trunk'];

export const roadsAndBorders: LayerSpecification[] = [
  fill('aeroway-polygon', 'aeroway', {
    filter: ['==', ['geometry-type'], 'Polygon'],
    paint: { 'fill-color': '#dcd8d0', 'fill-opacity': 0.7 },
  }),
  line('aeroway-runway', 'aeroway', {
    filter: ['==', ['get', 'type'], 'runway'],
    paint: { 'line-color': '#cbc6bc', 'line-width': byZoom([10, 1], [14, 6]) },
  }),
  fill('building', 'building', {
    minzoom: 14,
    paint: { 'fill-color': '#d3cbbd', 'fill-opacity': byZoom([14, 0], [15, 0.6]) },
  }),
  line('road-path', 'road', {
    minzoom: 6,
    filter: hasClass('path', 'track'),
    paint: {
      'line-color': '#a58a68',
      'line-dasharray': [2, 1.5],
      'line-width': byZoom([12, 0.8], [16, 2]),
      'line-opacity': byZoom([6, 0], [8, 0.3], [12, 0.5], [14, 0.7]),
    },
  }),
  road(
    'road-minor-case',
    minor,
    casing,
    [
      [12, 2],
      [16, 5],
    ],
    [
      [6, 0],
      [8, 0.3],
      [12, 0.4],
      [14, 0.6],
    ],
  ),
  road(
    'road-minor',
    minor,
    '#ffffff',
    [
      [12, 1],
      [16, 3],
    ],
    [
      [6, 0],
      [8, 0.4],
      [12, 0.7],
      [14, 1],
    ],
  ),
  road(
    'road-secondary-tertiary-case',
    middle,
    casing,
    [
      [8, 2],
      [16, 5],
    ],
    [
      [6, 0],
      [8, 0.4],
      [12, 0.7],
    ],
  ),
  road(
    'road-secondary-tertiary',
    middle,
    '#ffffff',
    [
      [8, 1],
      [16, 3],
    ],
    [
      [6, 0],
      [8, 0.5],
      [12, 1],
    ],
  ),
  road(
    'road-primary-case',
    ['primary'],
    casing,
    [
      [6, 2],
      [16, 5],
    ],
    [
      [6, 0],
      [7, 0.4],
      [10, 0.7],
    ],
  ),
  road(
    'road-primary',
    ['primary'],
    '#ffffff',
    [
      [6, 1],
      [16, 2],
    ],
    [
      [6, 0],
      [7, 0.5],
      [10, 1],
    ],
  ),
  road(
    'road-motorway-trunk-case',
    major,
    '#c4b594',
    [
      [5, 2],
      [16, 5],
    ],
    [
      [6, 0],
      [7, 0.5],
      [10, 1],
    ],
  ),
  // Beyond 1 the line is opaque well before zoom 10.
  road(
    'road-motorway-trunk',
    major,
    '#fbf3dc',
    [
      [5, 1],
      [16, 1],
    ],
    [
      [6, 0],
      [7, 0.6],
      [10, 2],
    ],
  ),
  line('admin-state-province', 'admin', {
    filter: ['==', ['get', 'admin_level'], 1],
    paint: {
      'line-color': '#9b8f9c',
      'line-dasharray': [4, 2],
      'line-width': byZoom([3, 0.5], [10, 1.5]),
      'line-opacity': 0.7,
    },
  }),
  line('admin-country', 'admin', {
    filter: ['==', ['get', 'admin_level'], 0],
    paint: { 'line-color': '#7f7382', 'line-width': byZoom([3, 0.8], [10, 2]), 'line-opacity': 0.8 },
  }),
];
