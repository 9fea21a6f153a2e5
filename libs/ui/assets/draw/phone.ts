import { type Glyph, glyphs, place, sign } from './glyphs';
import { badgeAt, pinAt } from './layers';
import { chip, dot, looks, mapScene, onRiver, type SceneOptions, stretch } from './mapScene';
import type { Badge } from './pins';
import { fishing } from './pois';
import { circle, clipped, group, line, rect, text } from './svg';

/** Screens are drawn at this size. */
export const screen = { width: 390, height: 800 };

export const ink = '#0f0f33';
const quiet = '#7b7b91';
export const cobalt = '#1946ba';
const bold = { fontWeight: 700 };
const light = { fontWeight: 500 };

/** A phone that shows a screen, its left upper corner at the point. */
export const phone = (x: number, y: number, width: number, ...content: string[]) =>
  group(
    { transform: `translate(${x} ${y}) scale(${width / 430})` },
    rect(14, 22, 402, 812, '#000000', { rx: 66, opacity: 0.16 }),
    rect(0, 0, 430, 840, '#10131f', { rx: 66 }),
    group(
      { transform: 'translate(20 20)' },
      clipped(rect(0, 0, 390, 800, '#000000', { rx: 48 }), rect(0, 0, 390, 800, '#f5f5f5'), ...content),
    ),
    rect(165, 34, 100, 26, '#10131f', { rx: 13 }),
  );

export const panel = (x: number, y: number, width: number, height: number, fill = '#ffffff', radius = 24) =>
  rect(x + 2, y + 6, width, height, '#0f0f33', { rx: radius, opacity: 0.12 }) +
  rect(x, y, width, height, fill, { rx: radius });

export const searchBar = (words: string) =>
  panel(18, 62, 354, 52, '#ffffff', 26) +
  place(sign('magnify'), 48, 88, 28, quiet) +
  text(words, 74, 88, 18, quiet, light);

export const heading = (words: string, under?: string) =>
  text(words, 24, 92, 30, ink, bold) + (under ? text(under, 24, 124, 16, quiet, light) : '');

const states = {
  good: ['#1f9d4d', sign('check-bold')],
  high: ['#d93a2b', sign('arrow-up-bold')],
  low: ['#1f55d6', sign('arrow-down-bold')],
} as const;

/** A water with its flow and temperature; the colour tells whether it is in range. */
export const waterRow = (
  y: number,
  name: string,
  flow: string,
  temperature: string,
  state: keyof typeof states,
) => {
  const [color, glyph] = states[state];
  return (
    panel(18, y, 354, 96) +
    rect(18, y + 20, 7, 56, color, { rx: 3.5 }) +
    text(name, 42, y + 32, 20, ink) +
    place(sign('waves'), 54, y + 68, 24, color) +
    text(flow, 74, y + 68, 17, color) +
    place(sign('thermometer'), 200, y + 68, 24, quiet) +
    text(temperature, 218, y + 68, 17, quiet, light) +
    circle(340, y + 48, 13, color) +
    place(glyph, 340, y + 48, 16, '#ffffff')
  );
};

export const switchRow = (y: number, name: string, glyph: Glyph, color: string, on: boolean) =>
  panel(18, y, 354, 72) +
  rect(32, y + 14, 44, 44, color, { rx: 12 }) +
  place(glyph, 54, y + 36, 30, '#ffffff') +
  text(name, 92, y + 36, 19, ink) +
  rect(304, y + 22, 50, 28, on ? cobalt : '#c9c9d4', { rx: 14 }) +
  circle(on ? 340 : 318, y + 36, 11, '#ffffff');

/** The lower sheet of a map screen, with the name of what was tapped. */
export const sheet = (title: string, under: string, ...content: string[]) =>
  panel(0, 560, 390, 300, '#ffffff', 32) +
  rect(170, 572, 50, 5, '#c9c9d4', { rx: 2.5 }) +
  text(title, 24, 608, 25, ink, bold) +
  text(under, 24, 638, 16, quiet, light) +
  content.join('');

/** A row of facts in a sheet. */
export const facts = (y: number, entries: [Glyph, string, string][]) =>
  entries
    .map(([glyph, value, name], index) => {
      const x = 24 + index * 117;
      return (
        rect(x, y, 108, 96, '#eef1f8', { rx: 18 }) +
        place(glyph, x + 24, y + 26, 26, cobalt) +
        text(value, x + 14, y + 56, 19, ink) +
        text(name, x + 14, y + 78, 13, quiet, light)
      );
    })
    .join('');

const at = (share: number) => onRiver(share, screen.width, screen.height, 6);

/** Without the grain of a large picture: it would only swell the file. */
export const phoneMap = (look: keyof typeof looks, options: SceneOptions = {}) =>
  mapScene(
    screen.width,
    screen.height,
    { ...looks[look], grain: false },
    { seed: 6, river: 17, hill: 210, ...options },
  );

export const mapPlaces = (kinds: string[], size = 52) =>
  kinds
    .map((kind, index) => {
      const { x, y } = at((index + 0.6) / kinds.length);
      return badgeAt(fishing[kind]!, x, y + [-150, 4, 110, -60][index % 4]!, size);
    })
    .join('');

export const chosen = (of: Badge, share = 0.5, size = 96) => {
  const { x, y } = at(share);
  return pinAt(of, x, y, size);
};

/** A line along the river between two points, with its length. */
export const measured = (words: string, color = '#ffb932') => {
  const [from, to, middle] = [at(0.12), at(0.86), at(0.5)];
  const course = stretch(0.12, 0.86, screen.width, screen.height, 6);
  return (
    line(course, ink, 14) +
    line(course, color, 8) +
    dot(from.x, from.y, 15, ink) +
    dot(to.x, to.y, 15, ink) +
    chip(words, middle.x, middle.y - 46, 20, ink)
  );
};

/** A bubble beside a phone, with a sign and a few words. */
export const bubble = (x: number, y: number, glyph: Glyph, title: string, under: string, color = cobalt) => {
  const width = Math.max(title.length * 15.5, under.length * 11) + 112;
  return (
    panel(x, y, width, 92, '#ffffff', 28) +
    rect(x + 16, y + 16, 60, 60, color, { rx: 18 }) +
    place(glyph, x + 46, y + 46, 40, '#ffffff') +
    text(title, x + 90, y + 34, 25, ink, bold) +
    text(under, x + 90, y + 64, 18, quiet, light)
  );
};

export const trendLine = (
  x: number,
  y: number,
  width: number,
  height: number,
  values: number[],
  color: string,
) => {
  const points = values.map(
    (value, index) => `${x + (index / (values.length - 1)) * width} ${y + height - value * height}`,
  );
  return line(`M${points.join('L')}`, color, 6);
};

export const catchMark: Badge = { color: '#e2570f', glyph: glyphs.fish, fill: 0.7 };
