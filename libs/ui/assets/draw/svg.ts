/** One picture: its size in pixels and the SVG elements in it. */
export interface Drawing {
  width: number;
  height: number;
  body: string;
}

/** Drawings by the path of the file they become, below the picture folder. */
export type Drawings = Record<string, Drawing>;

type Attributes = Record<string, string | number | undefined>;

export const tag = (name: string, attributes: Attributes, ...children: string[]) => {
  const list = Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => ` ${key.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)}="${value}"`);
  return `<${name}${list.join('')}>${children.join('')}</${name}>`;
};

export const rect = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  more: Attributes = {},
) => tag('rect', { x, y, width, height, fill, ...more });
export const circle = (cx: number, cy: number, r: number, fill: string, more: Attributes = {}) =>
  tag('circle', { cx, cy, r, fill, ...more });
export const path = (d: string, fill: string, more: Attributes = {}) => tag('path', { d, fill, ...more });
export const line = (d: string, stroke: string, strokeWidth: number, more: Attributes = {}) =>
  path(d, 'none', { stroke, strokeWidth, strokeLinecap: 'round', strokeLinejoin: 'round', ...more });
export const group = (attributes: Attributes, ...children: string[]) => tag('g', attributes, ...children);

/** Text in the app's own fonts; `y` is the middle of its capitals. */
export const text = (
  words: string,
  x: number,
  y: number,
  size: number,
  fill: string,
  more: Attributes = {},
) =>
  tag(
    'text',
    { x, y: y + size * 0.35, fill, fontSize: size, fontFamily: 'Rubik', fontWeight: 600, ...more },
    words.replace(/&/g, '&amp;').replace(/</g, '&lt;'),
  );

let lastId = 0;
/** A name for a gradient, clip path or filter that no other picture on the page has. */
export const newId = () => `id${(lastId += 1)}`;

/** The gradient's definition, and the fill that refers to it. */
export const gradient = (stops: string[], direction: 'down' | 'right' = 'down', offsets?: number[]) => {
  const id = newId();
  const element = tag(
    'linearGradient',
    { id, x1: 0, y1: 0, x2: direction === 'right' ? 1 : 0, y2: direction === 'down' ? 1 : 0 },
    ...stops.map((color, index) =>
      tag('stop', { offset: offsets?.[index] ?? index / (stops.length - 1), 'stop-color': color }),
    ),
  );
  return { definition: element, fill: `url(#${id})` };
};

/** Shows only what lies inside the shape. */
export const clipped = (shape: string, ...children: string[]) => {
  const id = newId();
  return tag('clipPath', { id }, shape) + group({ 'clip-path': `url(#${id})` }, ...children);
};

/** Mixes two colours like "#1946ba"; 0 gives the first, 1 the second. */
export const mix = (from: string, to: string, share: number) => {
  const part = (color: string, index: number) => Number.parseInt(color.slice(index, index + 2), 16);
  return `#${[1, 3, 5]
    .map((index) => Math.round(part(from, index) * (1 - share) + part(to, index) * share))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`;
};

/** The same numbers at every run, so that pictures only change when their drawing does. */
export const randomizer = (seed: number) => () => {
  seed = (seed * 16807) % 2147483647;
  return (seed - 1) / 2147483646;
};
