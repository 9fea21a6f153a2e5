import type { SymbolLayerStyle } from '@libs/map-view';

/** A value that depends on the zoom or the feature, as the layers take it. */
export type Expression = Extract<SymbolLayerStyle['iconOpacity'], readonly unknown[]>;

type Stop = [zoom: number, value: number | Expression];

/** Runs evenly from one stop to the next. */
export const byZoom = (...stops: Stop[]): Expression => [
  'interpolate',
  ['linear'] as unknown as Expression,
  ['zoom'],
  ...stops.flat(),
];

export const has = (property: string, value: string | number): Expression => ['==', ['get', property], value];

export const everyOf = (tests: Expression[]): Expression => ['all', ...tests];
export const anyOf = (tests: Expression[]): Expression => ['any', ...tests];

/** For a layer that stays on the map while it is off. One that goes needs a `LayerSlot`. */
export const visibleIf = (isVisible: boolean) => (isVisible ? 'visible' : 'none');

/** Runs evenly from one stop to the next with a number that the feature has. The stops must rise. */
export const byProperty = (
  property: string,
  ...stops: [at: number, value: number | string][]
): Expression => ['interpolate', ['linear'] as unknown as Expression, ['get', property], ...stops.flat()];
