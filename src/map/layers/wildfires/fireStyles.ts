import type { CircleLayerStyle, FillLayerStyle, LineLayerStyle, SymbolLayerStyle } from '@libs/map-view';

import { byProperty, type Expression } from '@/map/state/layerKit/expressions';

/** From small fires to large ones; the legend shows the same. */
export const fireColors = ['#A5C0B9', '#F97316', '#ED2915'] as const;
const [small, large, huge] = fireColors;

const color = byProperty('fire_size', [0, small], [100, small], [1000, large], [100_000, huge]);

/** A first value, then for each size in acres the value from there on. */
const bySize = (...steps: unknown[]) => ['step', ['get', 'fire_size'], ...steps] as Expression;
const below = (ems: number) => ['literal', [0, ems]];

export const areaStyle: FillLayerStyle = {
  fillOpacity: 0.5,
  fillColor: color,
  fillOutlineColor: 'rgba(0,0,0,0)',
};

export const outlineStyle: LineLayerStyle = { lineColor: color, lineWidth: 6, lineOpacity: 1 };

export const pointStyle: SymbolLayerStyle = {
  iconImage: bySize('wildFireMostlyContained', 500, 'wildFirePartlyContained', 50_000, 'wildFireUncontained'),
  iconSize: bySize(0.5, 1000, 1, 100_000, 1.5),
  textField: ['get', 'name'],
  textFont: ['Open Sans Semibold', 'Arial Unicode MS Bold'],
  textSize: 11,
  textOffset: bySize(below(1.3), 1000, below(2), 100_000, below(2.8)),
  textColor: '#ffffff',
  textHaloWidth: 1,
  textHaloColor: '#431407',
};

export const circleStyle: CircleLayerStyle = {
  circleRadius: byProperty('fire_size', [0, 4], [1000, 8], [100_000, 14]),
  circleColor: color,
  circleStrokeColor: large,
  circleStrokeWidth: 1.5,
  circleOpacity: 0.8,
};
