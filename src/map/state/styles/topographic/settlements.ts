import type { LayerSpecification } from '@maplibre/maplibre-gl-style-spec';

import { englishName, type Expression, font, hasClass, inked, inSteps, symbol } from './expressions';

/** 1 for the largest towns. */
const rank: Expression = ['get', 'symbolrank'];
const below = (limit: number): Expression => ['<', rank, limit];
const from = (limit: number): Expression => ['>=', rank, limit];

const isCapital: Expression = ['==', ['get', 'capital'], 2];
const anchor: Expression = ['get', 'text_anchor'];

/** On a tilted map the names near the horizon would pile up. These two inputs exist only on phones. */
const isNear = (distance: number) => ['<', ['distance-from-center'], distance] as unknown as Expression;
const isNearWhenTilted = inSteps(
  ['pitch'] as unknown as Expression,
  true,
  [50, isNear(3)],
  [60, isNear(4)],
  [70, isNear(5)],
);

const kept = (ranks: Expression): Expression => [
  'all',
  hasClass('settlement', 'disputed_settlement'),
  ['<=', ['get', 'filterrank'], 1],
  ['in', ['get', 'worldview'], ['literal', ['all', 'US']]],
  ranks,
  isNearWhenTilted,
];

const sizes = (...stops: [zoom: number, size: Expression][]) =>
  ['interpolate', ['cubic-bezier', 0.2, 0, 0.9, 1], ['zoom'], ...stops.flat()] as Expression;
const byRank = (first: number, ...steps: [from: number, size: number][]) => inSteps(rank, first, ...steps);

/** Below zoom 8 a dot marks the town and the name stands beside it. */
const layout = {
  'text-field': englishName,
  'text-max-width': 7,
  'text-line-height': 1.1,
  'symbol-sort-key': rank,
  'icon-image': inSteps(
    ['zoom'],
    ['case', isCapital, 'border-dot-13', inSteps(rank, 'dot-11', [9, 'dot-10'], [11, 'dot-9'])],
    [8, ''],
  ),
  'text-anchor': inSteps(['zoom'], anchor, [8, 'center']),
  'text-radial-offset': inSteps(['zoom'], ['case', isCapital, 0.6, 0.55], [8, 0]),
};

export const settlements: LayerSpecification[] = [
  symbol('settlement-minor-label', 'place_label', {
    minzoom: 2,
    maxzoom: 13,
    filter: kept(
      inSteps(
        ['zoom'],
        ['>', rank, 6],
        [4, from(7)],
        [6, from(8)],
        [7, from(10)],
        [10, from(11)],
        [11, from(13)],
        [12, from(15)],
      ),
    ),
    layout: {
      ...layout,
      'text-font': font('Medium'),
      'text-justify': 'auto',
      'text-size': sizes(
        [4, byRank(11, [9, 10])],
        [6, byRank(14, [9, 12], [12, 10])],
        [8, byRank(16, [9, 14], [12, 12], [15, 10])],
        [13, byRank(22, [9, 20], [12, 16], [15, 14])],
      ),
    },
    paint: inked('#57524a', {
      'text-opacity': inSteps(['zoom'], 0, [6, 1]),
      'icon-opacity': inSteps(['zoom'], 0, [6, 1]),
    }),
  }),
  symbol('settlement-major-label', 'place_label', {
    minzoom: 2,
    maxzoom: 15,
    filter: kept(
      inSteps(
        ['zoom'],
        ['<=', rank, 6],
        [4, below(7)],
        [6, below(8)],
        [7, below(10)],
        [10, below(11)],
        [11, below(13)],
        [12, below(15)],
        [13, from(11)],
        [14, from(15)],
      ),
    ),
    layout: {
      ...layout,
      'text-font': font('Bold'),
      'text-justify': inSteps(
        ['zoom'],
        [
          'match',
          anchor,
          ['left', 'bottom-left', 'top-left'],
          'left',
          ['right', 'bottom-right', 'top-right'],
          'right',
          'center',
        ],
        [8, 'center'],
      ),
      'text-size': sizes(
        [4, byRank(13, [6, 11])],
        [6, byRank(18, [6, 16], [7, 14])],
        [8, byRank(20, [9, 16], [10, 14])],
        [15, byRank(24, [9, 20], [12, 16], [15, 14])],
      ),
    },
    paint: inked('#3d3a34'),
  }),
];
