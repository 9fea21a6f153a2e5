import material from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/MaterialCommunityIcons.json';

import { circle, group, line, path, tag } from './svg';

/** Draws a sign in one colour in the 24 x 24 box around 12, 12. */
export type Glyph = (color: string) => string;

/** A sign of the icon font that the app also shows in its controls. */
export const sign =
  (name: keyof typeof material, size = 24): Glyph =>
  (fill) =>
    tag(
      'text',
      { x: 12, y: 12 + size * 0.375, fill, fontFamily: 'Signs', fontSize: size, textAnchor: 'middle' },
      `&#${material[name]};`,
    );

/** Letters, such as the class of a rapid. */
export const letters =
  (words: string, size: number, y = 12): Glyph =>
  (fill) =>
    tag(
      'text',
      {
        x: 12,
        y: y + size * 0.355,
        fill,
        fontFamily: 'Rubik',
        fontWeight: 700,
        fontSize: size,
        textAnchor: 'middle',
      },
      words,
    );

const wave = (y: number, height = 1.5) => `M2.5 ${y}q2.4 ${-height * 2} 4.75 0t4.75 0t4.75 0t4.75 0`;
export const waves =
  (...heights: number[]): Glyph =>
  (color) =>
    heights.map((y) => line(wave(y), color, 2)).join('');

const hull = 'M2 13.5h20c-1.2 3.2-3.6 4.5-6.5 4.5h-7c-2.9 0-5.3-1.3-6.5-4.5z';

/** Signs that no icon font has, or that would blur at the size of a map icon. */
export const glyphs = {
  boatRamp: (color: string) =>
    path('M5 9h15l-2.4 4.6H8.2z', color) +
    path('M10.5 5h4l1.7 3h-5.7z', color) +
    line('M2.5 12.5l13 7', color, 2.2) +
    line('M15.5 19.5q1.5-1.8 3 0t3 0', color, 2),
  /** A kayak from above, its paddle across. */
  access: (color: string) =>
    group(
      { transform: 'rotate(45 12 12)' },
      path('M12-1.5C16.6 5 16.6 19 12 25.5 7.4 19 7.4 5 12-1.5zM12 8.2a2 3.8 0 1 0 .01 0z', color, {
        fillRule: 'evenodd',
      }),
      line('M1.5 12h5M17.5 12h5', color, 2),
      path(
        'M2.5 9.3v5.400c-2.5.6-4.5-.4-4.5-2.7s2-3.3 4.5-2.7zM21.5 9.3v5.400c2.5.6 4.5-.4 4.5-2.7s-2-3.3-4.5-2.7z',
        color,
      ),
    ),
  dam: (color: string) =>
    path('M9.5 4h4l3.5 15h-7.5z', color) +
    line('M2 8.5q1.5-1.8 3 0t3 0M2 13q1.5-1.8 3 0t3 0M2 17.5q1.5-1.8 3 0t3 0', color, 1.9) +
    line('M18.5 17.5q1.4-1.8 3.5 0', color, 1.9),
  ocean: (color: string) =>
    path(
      'M1.5 19c1-8 5.5-14.5 12.5-14.5 4.5 0 7.5 2.5 8 6-1.8-1.8-4.3-2.3-6-1.3-2.5 1.5-1.5 5.8 6.5 7v2.8z',
      color,
    ),
  gauge: (color: string) =>
    path('M8.5 2.5h7v13h-7z', 'none', { stroke: color, strokeWidth: 2, strokeLinejoin: 'round' }) +
    line('M12 6h3M12 9h3M12 12h3', color, 1.6) +
    line('M3 19.5q2.2-2.8 4.5 0t4.5 0t4.5 0t4.5 0', color, 2.2),
  tide: (color: string) =>
    line('M3 18.5q2.2-2.8 4.5 0t4.5 0t4.5 0t4.5 0', color, 2.2) +
    line('M8 13V4.5M5 7.5l3-3 3 3M16 4v8.5M13 9.5l3 3 3-3', color, 2.2),
  rapids: (color: string) =>
    line('M2.5 9q3-5 5.5-1.5c1.2 1.7 3 1.2 3-.5M10.5 9q3.5-5 6-1.5c1.2 1.7 3.5 1.5 5-.5', color, 2.2) +
    line(wave(14.5), color, 2.2) +
    line(wave(19.5), color, 2.2),
  portage: (color: string) =>
    path('M1.5 8.5c4-3.5 17-3.5 21 0-4-1-17-1-21 0z', color, {
      stroke: color,
      strokeWidth: 1.6,
      strokeLinejoin: 'round',
    }) +
    circle(12, 11, 2, color) +
    line('M12 14v3.5l-3 4M12 17.5l3.2 4M12 14l3.5-4.5', color, 2),
  putIn: (color: string) =>
    path(hull, color, { transform: 'translate(0 2)' }) + line('M12 2v8.5M8 7l4 4 4-4', color, 2.3),
  takeOut: (color: string) =>
    path(hull, color, { transform: 'translate(0 2)' }) + line('M12 11.5V3M8 6.5l4-4 4 4', color, 2.3),
  bridge: (color: string) =>
    line('M2 9.5h20M4.5 9.5V19M19.5 9.5V19', color, 2.2) +
    line('M4.5 17q7.5-9.5 15 0', color, 2) +
    line('M2 5.5h20', color, 1.6),
  lake: (color: string) =>
    path('M12 3.5c6 0 9.8 3.2 9.8 7.7s-3.5 4-5 6-3 3.1-6 2.6-8.6-3-8.6-8.3S6.5 3.5 12 3.5z', 'none', {
      stroke: color,
      strokeWidth: 2.2,
    }) + line('M6.5 10q1.8-2.2 3.65 0t3.65 0t3.65 0M7.5 14q1.8-2.2 3.65 0t3.65 0', color, 1.9),
  fish: (color: string) =>
    path(
      'M1.5 12c3-4.8 7.3-6.3 11.3-5.3 2.5.6 4.2 2.3 5.5 3.9l4.2-3.4c-.9 3.2-.9 6.4 0 9.6l-4.2-3.4c-1.3 1.6-3 3.3-5.5 3.9-4 1-8.3-.5-11.3-5.3z',
      color,
    ),
  flowLine: (color: string) => line('M4.5 20q1.9-2.4 3.75 0t3.75 0t3.75 0t3.75 0', color, 2),
  lakes: (color: string) =>
    path(
      'M8 3c3.5 0 6 1.5 6 4.5S11.5 12 8 12s-6-1.5-6-4.5S4.5 3 8 3zM16.5 11.5c3.5 0 5.5 1.8 5.5 4.6s-2.5 5-6 5-6.5-1.8-6.5-4.6 3.5-5 7-5z',
      color,
    ),
} satisfies Record<string, Glyph>;

/** A glyph of the given size around a point. */
export const place = (glyph: Glyph, x: number, y: number, size: number, color: string) =>
  group({ transform: `translate(${x - size / 2} ${y - size / 2}) scale(${size / 24})` }, glyph(color));
