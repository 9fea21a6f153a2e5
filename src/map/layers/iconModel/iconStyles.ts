import type { CircleLayerStyle, SymbolLayerStyle } from '@libs/map-view';

import type { Expression } from '@/map/layers/expressions';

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

/** The icons of a layer with many kinds, each with its own zoom and priority. */
export const compileMultiIconStyle = <Kind extends string>(options: MultiIconOptions<Kind>) => {
  const { selector, typeToIconId, iconZoom, iconPriority } = options;
  const types = Object.entries(typeToIconId);
  const zooms = types.map(([, kind]) => iconZoom[kind][1]);
  const last = Math.max(...zooms);

  /** A type that nobody knows comes up with the last ones. */
  const byType = (valueOf: (zoom: number, priority: number) => number) =>
    [
      'match',
      selector,
      ...types.flatMap(([type, kind]) => [type, valueOf(iconZoom[kind][1], iconPriority[kind])]),
      valueOf(last, 0),
    ] as Expression;

  const stops = [...new Set(zooms.flatMap((zoom) => [fadeStart(zoom), zoom]))].toSorted((a, b) => a - b);
  const iconOpacity = [
    'interpolate',
    ['linear'],
    ['zoom'],
    ...stops.flatMap((stop) => [stop, byType((zoom) => (stop < zoom ? 0 : 1))]),
  ] as Expression;

  return {
    minZoomLevel: fadeStart(Math.min(...zooms)),
    /**
     * To be added to the layer's own filter: an icon that can't be seen yet would still push others away and take
     * their taps. Filters know whole zoom levels only, the opacity does the rest.
     */
    filter: ['>', ['+', ['zoom'], 1], byType(fadeStart)] as Expression,
    style: {
      iconOpacity,
      iconPadding: 0,
      symbolSortKey: byType((_, priority) => -priority),
    } satisfies SymbolLayerStyle,
  };
};
