import { orderLayers, type PlacedLayer } from './orderLayers';

const base = ['land', 'water', 'labels'];

test.each<[why: string, own: PlacedLayer[], order: string]>([
  ['in the order of declaration, on top', [{ id: 'a' }, { id: 'b' }], 'land water labels a b'],
  [
    'at its anchor, again in the order of declaration',
    [
      { id: 'a', belowLayerID: 'labels' },
      { id: 'b', belowLayerID: 'labels' },
      { id: 'c', aboveLayerID: 'land' },
    ],
    'land c water a b labels',
  ],
  [
    'in its declared place when the anchor is on no map',
    [{ id: 'a' }, { id: 'b', belowLayerID: 'gone' }, { id: 'c' }],
    'land water labels a b c',
  ],
  [
    'at one of our own layers that is declared later',
    [
      { id: 'a', belowLayerID: 'b' },
      { id: 'b', belowLayerID: 'water' },
    ],
    'land a b water labels',
  ],
  [
    'on top when two wait for each other',
    [
      { id: 'a', belowLayerID: 'b' },
      { id: 'b', belowLayerID: 'a' },
    ],
    'land water labels a b',
  ],
])('a layer stands %s', (_why, own, order) => {
  expect(orderLayers(base, own).join(' ')).toBe(order);
});
