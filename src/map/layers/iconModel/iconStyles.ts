import type { CircleLayerStyle, SymbolLayerStyle } from '@libs/map-view';

import type { Expression } from '@/map/state/layerKit/expressions';

import type { ZoomSteps } from './tandrelVisualConfig';

/** How many zoom levels a point takes to appear. It is there in full when its own zoom is reached. */
export const FADE_WINDOW = 0.25;
export const DOT_RADIUS_PX = 3.5;

const fadeStart = (zoom: number) => Math.max(zoom - FADE_WINDOW, 0);

/** From 0 to 1 on the way to a zoom level. */
const fadeIn = (zoom: number): Expression | number =>
  zoom > FADE_WINDOW ? ['interpolate', ['linear'], ['zoom'], fadeStart(zoom), 0, zoom, 1] : 1;

interface IconOptions {
  zoom: ZoomSteps;
  /** Where there is no room for all, the larger number stays. */
  priority: number;
  allowOverlap?: boolean;
}

// A name stands close below its icon: if both kept some room free (`iconPadding`, `textPadding`), each name would
// give way to its own icon.

/** The icons of a layer with one kind. */
export const compileIconStyle = ({ zoom: [, icon], priority, allowOverlap }: IconOptions) => ({
  minZoomLevel: fadeStart(icon),
  style: {
    iconOpacity: fadeIn(icon),
    symbolSortKey: -priority,
    iconPadding: 0,
    ...(allowOverlap !== undefined && { iconAllowOverlap: allowOverlap }),
  } satisfies SymbolLayerStyle,
});

/** The names below the icons; nothing for a kind that shows none. */
export const compileLabelStyle = ({ zoom: [, , label] }: { zoom: ZoomSteps }) =>
  label === null
    ? undefined
    : { minZoomLevel: label, style: { textOptional: true, textPadding: 0 } satisfies SymbolLayerStyle };

/** The dots that announce a kind from farther off; nothing for a kind that starts with its icon. */
export const compileDotStyle = ({ zoom: [dot, icon] }: { zoom: ZoomSteps }) =>
  dot === icon
    ? undefined
    : {
        minZoomLevel: fadeStart(dot),
        style: {
          circleRadius: DOT_RADIUS_PX,
          circleOpacity: fadeIn(dot),
          circleStrokeOpacity: fadeIn(dot),
        } satisfies CircleLayerStyle,
      };

interface MultiIconOptions<Kind extends string> {
  /** Gives the name of a feature's type. */
  selector: Expression;
  typeToIconId: Readonly<Record<string, Kind>>;
  iconZoom: Readonly<Record<Kind, ZoomSteps>>;
  iconPriority: Readonly<Record<Kind, number>>;
}

/**
 * The icons of a layer with many kinds, each with its own zoom and priority. Where a value depends on the feature as
 * well, maps know whole zoom levels only and blend between them: a fade would leave half of the icons transparent for
 * a whole level. So each kind comes up at once, with the level in which its zoom lies.
 */
export const compileMultiIconStyle = <Kind extends string>(options: MultiIconOptions<Kind>) => {
  const { selector, typeToIconId, iconZoom, iconPriority } = options;
  const types = Object.entries(typeToIconId);
  const levelOf = (kind: Kind) => Math.floor(iconZoom[kind][1]);
  const levels = types.map(([, kind]) => levelOf(kind));

  const byType = (valueOf: (kind: Kind) => number, otherwise: number) =>
    ['match', selector, ...types.flatMap(([type, kind]) => [type, valueOf(kind)]), otherwise] as Expression;

  return {
    minZoomLevel: Math.min(...levels),
    /** To be added to the layer's own filter. A type that nobody knows comes up with the last ones. */
    filter: ['>=', ['zoom'], byType(levelOf, Math.max(...levels))] as Expression,
    style: {
      iconPadding: 0,
      symbolSortKey: byType((kind) => -iconPriority[kind], 0),
    } satisfies SymbolLayerStyle,
  };
};
