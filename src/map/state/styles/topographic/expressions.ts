import type {
  ExpressionSpecification,
  LayerSpecification,
  SymbolLayerSpecification,
} from '@maplibre/maplibre-gl-style-spec';

export type Expression = ExpressionSpecification;
type Value = string | number | boolean | Expression;

/** A value that changes evenly between zooms: `byZoom([8, 1], [14, 4])`. */
export const byZoom = (...stops: [zoom: number, value: Value][]) =>
  ['interpolate', ['linear'], ['zoom'], ...stops.flat()] as Expression;

/** A value that holds until the next step: `inSteps(['zoom'], 1, [8, 2])` is 1 below 8. */
export const inSteps = (input: Expression, first: Value, ...steps: [from: number, value: Value][]) =>
  ['step', input, first, ...steps.flat()] as Expression;

export const hasClass = (...classes: string[]): Expression => ['in', ['get', 'class'], ['literal', classes]];

/** Metres of a contour line or a peak. */
export const elevation: Expression = ['coalesce', ['get', 'ele'], ['get', 'elevation']];
export const inFeet = (unit: string): Expression => [
  'concat',
  ['to-string', ['round', ['*', ['to-number', elevation], 3.28084]]],
  unit,
];

export const name: Expression = ['get', 'name'];
export const englishName: Expression = ['coalesce', ['get', 'name_en'], name];

export const font = (face: 'Bold' | 'Medium' | 'Regular' | 'Italic') => [
  `DIN Pro ${face}`,
  `Arial Unicode MS ${face === 'Bold' ? 'Bold' : 'Regular'}`,
];

export const inCapitals = (letterSpacing: number) =>
  ({ 'text-transform': 'uppercase', 'text-letter-spacing': letterSpacing }) as const;

type Members<Type extends LayerSpecification['type']> = Omit<
  Extract<LayerSpecification, { type: Type }>,
  'id' | 'type' | 'source' | 'source-layer'
>;

/** A layer of the map's one vector source. */
const drawing =
  <Type extends 'fill' | 'line' | 'symbol'>(type: Type) =>
  (id: string, sourceLayer: string, members: Members<Type>) =>
    ({ id, type, source: 'composite', 'source-layer': sourceLayer, ...members }) as LayerSpecification;

export const fill = drawing('fill');
export const line = drawing('line');
export const symbol = drawing('symbol');

/** Text that stays readable over whatever it lies on. */
export const inked = (
  color: string,
  paint: SymbolLayerSpecification['paint'] = {},
): SymbolLayerSpecification['paint'] => ({
  'text-color': color,
  'text-halo-color': '#fbf9f4',
  'text-halo-width': 1.4,
  ...paint,
});
