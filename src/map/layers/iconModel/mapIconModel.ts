import { type AppVisualConfig, type IconKind, tandrelVisualConfig } from './tandrelVisualConfig';

export { compileDotStyle, compileIconStyle, compileLabelStyle, compileMultiIconStyle } from './iconStyles';
export type { IconKind } from './tandrelVisualConfig';

/** From the order of the layers: which icon wins where there is no room, and the layers from the bottom up. */
export const deriveLayerData = <Kind extends string>(hierarchy: AppVisualConfig<Kind>['ICON_HIERARCHY']) => {
  const kinds = [...new Set(hierarchy.flatMap(({ icons }) => icons))];
  return {
    ICON_PRIORITY: Object.fromEntries(kinds.map((kind, index) => [kind, kinds.length - index])) as Record<
      Kind,
      number
    >,
    LAYER_ORDER: hierarchy.reduceRight<string[]>((order, { layer }) => [...order, layer], []),
  };
};

export const { ICON_ZOOM, ICON_HIERARCHY } = tandrelVisualConfig;
export const { ICON_PRIORITY, LAYER_ORDER } = deriveLayerData<IconKind>(ICON_HIERARCHY);

const placeOf = (layer: string) => {
  const place = LAYER_ORDER.indexOf(layer);
  return place < 0 ? Number.MAX_SAFE_INTEGER : place;
};

/** Sorts the keys of point layers from the bottom up; a layer without a place comes last. */
export const compareLayerOrder = (a: string, b: string) => placeOf(a) - placeOf(b);
