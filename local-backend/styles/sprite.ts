import { draw } from '../pictures/draw';

const dot = (size: number, ring = 0) =>
  `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2 - 1.5}" fill="#fff" stroke="#4a5560" stroke-width="${ring || 1.5}"/>`;

/** The icons of the base map, by the names that styles ask for: size and drawing. */
const icons: Record<string, [size: number, drawing: string]> = {
  mountain: [
    17,
    `<path d="M1.5 14.5 8.5 2.5l7 12z" fill="#7a5b3c" stroke="#fff" stroke-width="1.6" stroke-linejoin="round" paint-order="stroke"/>
     <path d="m8.5 2.5 2.6 4.5-1.5 1.2-1.1-1-1.1 1-1.5-1.2z" fill="#fff"/>`,
  ],
  'border-dot-13': [13, `${dot(13, 2.5)}<circle cx="6.5" cy="6.5" r="1.8" fill="#4a5560"/>`],
  'dot-11': [11, dot(11)],
  'dot-10': [10, dot(10)],
  'dot-9': [9, dot(9)],
};
const width = Object.values(icons).reduce((sum, [size]) => sum + size + 1, 0);
const height = Math.max(...Object.values(icons).map(([size]) => size));

const placed = () => {
  let x = 0;
  return Object.entries(icons).map(([name, [size, drawing]]) => {
    const icon = { name, size, drawing, x };
    x += size + 1;
    return icon;
  });
};

/** Where each icon lies in the picture, for a screen with `ratio` pixels to a point. */
export const spriteIndex = (ratio: number) =>
  Object.fromEntries(
    placed().map(({ name, size, x }) => [
      name,
      { x: x * ratio, y: 0, width: size * ratio, height: size * ratio, pixelRatio: ratio },
    ]),
  );

export const spritePicture = (ratio: number): Buffer => {
  const drawings = placed().map(({ drawing, x }) => `<g transform="translate(${x})">${drawing}</g>`);
  return draw(width, height, drawings.join(''), ratio);
};
