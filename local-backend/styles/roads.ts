import type { LayerSpecification } from '@maplibre/maplibre-gl-style-spec';

import { byZoom, classIn, from, round } from './expressions';
import type { Look } from './looks';

/** A kind of road: its classes, the zoom it appears at, and its width at zoom 16. */
const kinds = [
  { id: 'minor', classes: ['street', 'street_limited', 'service'], from: 11, width: 6 },
  { id: 'major', classes: ['primary', 'secondary', 'tertiary'], from: 7, width: 9 },
  { id: 'motorway', classes: ['motorway', 'trunk'], from: 5, width: 12 },
] as const;

/** Edges of all roads lie below all surfaces, so that crossings stay open. */
export const roads = (look: Look): LayerSpecification[] => [
  {
    id: 'aeroway',
    type: 'line',
    ...from('aeroway'),
    minzoom: 10,
    paint: { 'line-color': look.road.edge, 'line-width': byZoom([10, 1], [14, 6]) },
  },
  {
    id: 'building',
    type: 'fill',
    ...from('building'),
    minzoom: 14,
    paint: { 'fill-color': look.building, 'fill-opacity': byZoom([14, 0], [15, 0.8]) },
  },
  {
    id: 'road-path',
    type: 'line',
    ...from('road'),
    minzoom: 11,
    filter: classIn('path', 'track'),
    paint: {
      'line-color': look.road.path,
      'line-width': byZoom([11, 0.6], [16, 2]),
      'line-dasharray': [3, 2],
    },
  },
  ...kinds.map((kind): LayerSpecification => ({
    id: `road-${kind.id}-edge`,
    type: 'line',
    ...from('road'),
    minzoom: kind.from,
    filter: classIn(...kind.classes),
    layout: round,
    paint: { 'line-color': look.road.edge, 'line-width': byZoom([kind.from, 0.8], [16, kind.width + 2.5]) },
  })),
  ...kinds.map((kind): LayerSpecification => ({
    id: `road-${kind.id}`,
    type: 'line',
    ...from('road'),
    minzoom: kind.from,
    filter: classIn(...kind.classes),
    layout: round,
    paint: { 'line-color': look.road[kind.id], 'line-width': byZoom([kind.from, 0.5], [16, kind.width]) },
  })),
  {
    id: 'border-state',
    type: 'line',
    ...from('admin'),
    filter: ['==', ['get', 'admin_level'], 1],
    paint: {
      'line-color': look.border,
      'line-width': byZoom([3, 0.5], [10, 1.6]),
      'line-dasharray': [4, 2],
      'line-opacity': 0.7,
    },
  },
  {
    id: 'border-country',
    type: 'line',
    ...from('admin'),
    filter: ['==', ['get', 'admin_level'], 0],
    paint: { 'line-color': look.border, 'line-width': byZoom([3, 0.8], [10, 2.4]) },
  },
];
