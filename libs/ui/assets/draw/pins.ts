import { type Glyph, place } from './glyphs';
import { type Drawing, mix, path, rect } from './svg';

/** The two brands share one family of map icons: round ones, and ones with soft corners. */
type Outline = 'round' | 'soft';
export type Theme = 'light' | 'dark';

export interface Badge {
  color: string;
  glyph: Glyph;
  /** Of the sign; white unless the colour is a bright one. */
  ink?: string;
  outline?: Outline;
  /** Share of the badge that the sign fills. */
  fill?: number;
}

const ink = '#0b1513';

/** Over a light map a coloured badge with a white rim, over a dark one a dark badge with a bright rim. */
const look = (badge: Badge, theme: Theme) =>
  theme === 'light'
    ? { body: badge.color, rim: '#ffffff', sign: badge.ink ?? '#ffffff' }
    : { body: mix(badge.color, ink, 0.62), rim: mix(badge.color, '#ffffff', 0.45), sign: '#ffffff' };

const shape = (outline: Outline, x: number, y: number, radius: number, color: string, more = {}) =>
  rect(x - radius, y - radius, radius * 2, radius * 2, color, {
    rx: outline === 'round' ? radius : radius * 0.56,
    ...more,
  });

/** A soft dark edge keeps the white rim visible on snow, sand and white land. */
const edge = { stroke: ink, strokeOpacity: 0.28, strokeWidth: 3 };

export const badge = (of: Badge, theme: Theme, size = 128): Drawing => {
  const { body, rim, sign } = look(of, theme);
  const outline = of.outline ?? 'round';
  const middle = size / 2;
  const radius = middle - 2;
  return {
    width: size,
    height: size,
    body:
      shape(outline, middle, middle, radius, rim, edge) +
      shape(outline, middle, middle, radius * 0.87, body) +
      place(of.glyph, middle, middle, radius * 2 * (of.fill ?? 0.6), sign),
  };
};

/** Marks the chosen point: its tip stands in the middle of the lower edge. */
export const pin = (of: Badge, theme: Theme): Drawing => {
  const { body, rim, sign } = look(of, theme);
  const outline = of.outline ?? 'round';
  const tail = 'M34 86L64 125.5L94 86z';
  const joined = { strokeLinejoin: 'round' };
  return {
    width: 128,
    height: 128,
    body:
      path(tail, ink, { ...edge, ...joined, strokeWidth: 5 }) +
      shape(outline, 64, 54, 52, rim, edge) +
      path(tail, rim) +
      path('M47 92L64 114L81 92z', body, { stroke: body, strokeWidth: 3, ...joined }) +
      shape(outline, 64, 54, 44, body) +
      place(of.glyph, 64, 54, 96 * (of.fill ?? 0.6), sign),
  };
};
