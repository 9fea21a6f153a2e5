import type { LayerSpecification } from '@maplibre/maplibre-gl-style-spec';

import { byZoom, type Expression, font, inCapitals, inked, name, symbol } from './expressions';

const ink = '#3d3a34';
const isType = (type: string): Expression => ['==', ['get', 'type'], type];

const bySize = (first: number, second: number, third: number, others: number): Expression => [
  'match',
  ['get', 'sizerank'],
  0,
  first,
  1,
  second,
  2,
  third,
  others,
];

export const placeNames: LayerSpecification[] = [
  symbol('place-capital', 'place_label', {
    minzoom: 4,
    filter: ['all', isType('city'), ['==', ['get', 'capital'], 2]],
    layout: {
      'text-field': ['concat', name, '\n\u2299'],
      'text-font': font('Medium'),
      'text-anchor': 'bottom',
      'text-justify': 'center',
      'text-max-width': 8,
      'text-size': byZoom([4, 11], [10, 15]),
    },
    paint: inked(ink),
  }),
  symbol('natural-label', 'natural_label', {
    minzoom: 12,
    filter: ['==', ['get', 'class'], 'landform'],
    layout: {
      ...inCapitals(0.15),
      'text-field': name,
      'text-font': font('Italic'),
      'text-max-width': 10,
      'symbol-sort-key': ['get', 'sizerank'],
      'text-size': byZoom(
        [12, bySize(14, 12, 11, 10)],
        [14, bySize(18, 16, 14, 12)],
        [16, bySize(22, 18, 16, 14)],
      ),
    },
    paint: inked('#7a6547', { 'text-opacity': byZoom([12, 0], [14, 1]) }),
  }),
  symbol('state-label-abbr', 'place_label', {
    minzoom: 4,
    maxzoom: 5.5,
    filter: isType('state'),
    layout: {
      ...inCapitals(0.05),
      'text-field': ['get', 'abbr'],
      'text-font': font('Medium'),
      'text-size': byZoom([4, 10], [5.5, 12]),
    },
    paint: inked('#7b756a'),
  }),
  symbol('state-label-full', 'place_label', {
    minzoom: 5.5,
    maxzoom: 8,
    filter: isType('state'),
    layout: {
      ...inCapitals(0.1),
      'text-field': name,
      'text-font': font('Medium'),
      'text-size': byZoom([5.5, 12], [7, 16]),
    },
    paint: inked('#7b756a', { 'text-opacity': byZoom([5.5, 1], [7.5, 0.6], [8, 0]) }),
  }),
];

export const countryNames: LayerSpecification[] = [
  symbol('country-label', 'place_label', {
    minzoom: 1,
    maxzoom: 8,
    filter: isType('country'),
    layout: {
      ...inCapitals(0.15),
      'text-field': name,
      'text-font': font('Bold'),
      'text-size': byZoom([1, 12], [4, 20], [7, 28]),
    },
    paint: inked('#6b655b', { 'text-opacity': byZoom([1, 1], [7, 0.7], [8, 0]) }),
  }),
];
