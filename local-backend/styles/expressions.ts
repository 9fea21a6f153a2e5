import type {
  ExpressionSpecification,
  FilterSpecification,
  LineLayerSpecification,
} from '@maplibre/maplibre-gl-style-spec';

/** A value that changes evenly between zooms: `byZoom([8, 1], [14, 4])`. */
export const byZoom = (...stops: [zoom: number, value: number | string][]): ExpressionSpecification =>
  ['interpolate', ['linear'], ['zoom'], ...stops.flat()] as ExpressionSpecification;

export const classIn = (...classes: string[]): FilterSpecification => [
  'match',
  ['get', 'class'],
  classes,
  true,
  false,
];

export const round: LineLayerSpecification['layout'] = { 'line-cap': 'round', 'line-join': 'round' };

/** A layer of the base map's one vector source. */
export const from = (layer: string) => ({ source: 'composite', 'source-layer': layer }) as const;
