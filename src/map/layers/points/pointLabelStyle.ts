import type { SymbolLayerStyle } from '@libs/map-view';

/** How the names of points are written. */
export const pointLabelStyle = {
  textFont: ['Rubik Medium', 'Arial Unicode MS Regular'],
  textSize: 12,
  textLineHeight: 1,
  textHaloWidth: 1,
} satisfies SymbolLayerStyle;
