import { circle, clipped, line, mix, newId, path, rect, tag, text } from './svg';
import { bands, contourLines, riverAt, riverPath, terrain } from './terrain';

interface Look {
  land: string[];
  contours?: string;
  water: string;
  shore?: string;
  road: string;
  grain?: boolean;
}

/** As the base maps of the app look. */
export const looks = {
  dark: {
    land: ['#1b2638', '#1f2b3f', '#233046', '#27354c'],
    water: '#0c4a6e',
    road: '#4a5b78',
  },
  light: {
    land: ['#eceae2', '#f0eee7', '#f4f2ec', '#f7f6f1'],
    water: '#9fd0ec',
    road: '#ffffff',
  },
  topographic: {
    land: ['#cfe6b2', '#dcebbf', '#e8efcf', '#f1eedb', '#f5eadb', '#faf3e9'],
    contours: '#b98f57',
    water: '#6cb8e6',
    shore: '#3f8fc4',
    road: '#ffffff',
  },
  satellite: {
    land: ['#4d6a35', '#3c5b2d', '#2f4c28', '#3a5130', '#58613d', '#7b7453', '#94896a'],
    water: '#1d4650',
    shore: '#a89b74',
    road: '#c9c1a8',
    grain: true,
  },
} satisfies Record<string, Look>;

/** Speckles like tree tops and rocks from above. */
const grain = (width: number, height: number) => {
  const id = newId();
  return (
    tag(
      'filter',
      { id, x: 0, y: 0, width: '100%', height: '100%' },
      '<feTurbulence type="fractalNoise" baseFrequency="0.28" numOctaves="3" seed="4"/>',
      '<feColorMatrix values="0 0 0 0 0  0 0 0 0 0.05  0 0 0 0 0  0 0 0 -3.4 2.1"/>',
    ) + rect(0, 0, width, height, '#000000', { filter: `url(#${id})`, opacity: 0.55 })
  );
};

export interface SceneOptions {
  seed?: number;
  /** Width of the river; 0 leaves it out. */
  river?: number;
  lake?: boolean;
  roads?: boolean;
  hill?: number;
  /** Drawn on the land, under the water. */
  under?: string;
}

/** Upper right, beside the river. */
const lakeShape = (width: number, height: number) => {
  const [x, y, r] = [width * 0.72, height * 0.24, Math.min(width, height) * 0.17];
  return `M${x - r * 1.5} ${y}c${r * 0.1} ${-r * 1.1} ${r * 1.1} ${-r * 0.6} ${r * 1.6} ${-r * 0.9}s${r * 1.7} ${r * 0.2} ${r * 1.4} ${r * 1.1}-${r * 1.1} ${r * 0.6}-${r * 1.5} ${r}-${r * 1.6} 0-${r * 1.5} ${-r * 1.2}z`;
};

/** A piece of the app's map: land, a river, perhaps a lake and roads. */
export const mapScene = (width: number, height: number, look: Look, options: SceneOptions = {}) => {
  const { seed = 3, river = Math.min(width, height) * 0.045, lake = true, roads = true } = options;
  const land = terrain(width, height, seed, options.hill ?? Math.max(90, Math.min(width, height) * 0.5));
  const course = riverPath(width, height, seed);
  const lakeOutline = lakeShape(width, height);
  const shore = look.shore ?? mix(look.water, look.land[0]!, 0.4);
  const road = (d: string, thickness: number) =>
    line(d, mix(look.road, look.land[0]!, 0.45), thickness * 1.7) + line(d, look.road, thickness);
  const unit = Math.min(width, height) / 100;
  return clipped(
    rect(0, 0, width, height, '#000000'),
    bands(land, look.land),
    look.grain ? grain(width, height) : '',
    look.contours ? contourLines(land, look.contours, 16, unit * 0.32) : '',
    options.under ?? '',
    roads
      ? road(
          `M${width * 0.12} -9C${width * 0.3} ${height * 0.4} ${width * 0.2} ${height * 0.7} ${width * 0.42} ${height + 9}`,
          unit * 1.3,
        ) +
          road(
            `M-9 ${height * 0.86}C${width * 0.4} ${height * 0.74} ${width * 0.6} ${height * 1.02} ${width + 9} ${height * 0.8}`,
            unit,
          )
      : '',
    lake ? path(lakeOutline, look.water, { stroke: shore, strokeWidth: unit * 0.7 }) : '',
    river ? line(course, shore, river * 1.3) + line(course, look.water, river) : '',
  );
};

/** A point on the river, for pins, boats and routes. */
export const onRiver = (share: number, width: number, height: number, seed = 3) => ({
  x: share * width,
  y: riverAt(share, seed) * height,
});

/** The part of the river between two shares of the width. */
export const stretch = (from: number, to: number, width: number, height: number, seed = 3) =>
  `M${Array.from({ length: 41 }, (_, index) => {
    const { x, y } = onRiver(from + ((to - from) * index) / 40, width, height, seed);
    return `${x.toFixed(1)} ${y.toFixed(1)}`;
  }).join('L')}`;

export const dot = (x: number, y: number, size: number, color: string) =>
  circle(x, y, size, '#ffffff') + circle(x, y, size * 0.68, color);

export const chip = (words: string, x: number, y: number, size: number, color: string, ink = '#ffffff') => {
  const width = words.length * size * 0.62 + size * 1.4;
  return (
    rect(x - width / 2, y - size, width, size * 2, color, { rx: size }) +
    text(words, x, y, size, ink, { textAnchor: 'middle' })
  );
};
