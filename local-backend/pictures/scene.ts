import { hash, noise } from '../raster/noise';
import { draw } from './draw';
import { fishShape } from './fish';

/** Light of a time of day: sky from top to horizon, farthest and nearest hills, water, sun. */
const lights = [
  {
    sky: ['#5b8fc7', '#b9d8ea', '#f6ead0'],
    far: '#9db8c9',
    near: '#20463a',
    water: '#4f8fae',
    sun: '#fff7dc',
  },
  {
    sky: ['#31446e', '#c9788a', '#fbc489'],
    far: '#a8859b',
    near: '#27283f',
    water: '#93728c',
    sun: '#ffe3a6',
  },
  {
    sky: ['#3f7fb5', '#8dc0dd', '#e3f1ee'],
    far: '#8fb3b5',
    near: '#2d5a2e',
    water: '#3b86a3',
    sun: '#ffffff',
  },
  {
    sky: ['#0c1630', '#21365c', '#4f6b8c'],
    far: '#3d5676',
    near: '#0a1420',
    water: '#2a4566',
    sun: '#f2f0dd',
  },
];

export const seedOf = (name: string) =>
  [...name].reduce((sum, letter) => (Math.imul(sum, 31) + letter.charCodeAt(0)) | 0, 7) & 0xffff;

const mix = (from: string, to: string, share: number) => {
  const part = (color: string, i: number) => Number.parseInt(color.slice(1 + i * 2, 3 + i * 2), 16);
  const parts = [0, 1, 2].map((i) => Math.round(part(from, i) + (part(to, i) - part(from, i)) * share));
  return `rgb(${parts.join()})`;
};

/** A row of hills from edge to edge; the nearer, the lower and rougher. */
const hills = (width: number, height: number, seed: number, row: number, color: string) => {
  const base = height * (0.36 + row * 0.075);
  const tall = height * (0.27 - row * 0.045);
  const line = Array.from({ length: 121 }, (_, i) => {
    const u = (i / 120) * (width / height) * (1.6 + row * 0.5) + seed + row * 17;
    const rise = noise(u, row) * 0.62 + noise(u * 2.9, row) * 0.26 + noise(u * 9, row) * 0.12;
    return `${((i / 120) * width).toFixed(1)} ${(base + tall * (0.55 - rise)).toFixed(1)}`;
  });
  return `<path fill="${color}" d="M0 ${height}L${line.join('L')}L${width} ${height}z"/>`;
};

const tree = (x: number, y: number, size: number, color: string) =>
  `<path fill="${color}" d="M${x} ${y - size}l${size * 0.2} ${size * 0.38}h${-size * 0.08}l${size * 0.15} ${size * 0.32}h${-size * 0.09}l${size * 0.14} ${size * 0.34}h${-size * 0.64}l${size * 0.14} ${-size * 0.34}h${-size * 0.09}l${size * 0.15} ${-size * 0.32}h${-size * 0.08}z"/>`;

/** A fly reel with a river cut into its side. */
const reel = `<path d="M-150-214h300v-34c-40-22-260-22-300 0zM-30-216h60v30h-60z" fill="#8d979c"/><circle r="220" fill="#5c666b"/><circle r="206" fill="#dfe5e7"/>
  ${Array.from({ length: 12 }, (_, i) => `<circle r="15" cx="174" transform="rotate(${i * 30})" fill="#5c666b"/>`).join('')}
  <circle r="142" fill="#c9d2d5"/><path d="M-96-104C-20-70-74-20-10 4S18 84 92 108M-10 4C40-14 58-50 110-52M-44-38C-70-8-100-4-128 16" fill="none" stroke="#3e909a" stroke-width="11" stroke-linecap="round"/>
  <circle r="20" cx="120" cy="120" fill="#22282b"/><circle r="9" cx="120" cy="120" fill="#8d979c"/>`;

/** What some pictures show in front of the hills, by the first word of their names. */
const subjects: Record<string, string> = {
  reel,
  canoe: `<path d="M-95-16C-88 20 88 20 95-16 70-2 -70-2-95-16z" fill="#d9482f"/><path d="M-95-16C-70-2 70-2 95-16 70 4-70 4-95-16z" fill="#8f2a1c"/>
    <path d="M-6-46c-14 6-16 26-14 42h34c2-20-2-38-20-42z" fill="#f0b63a"/><circle cx="0" cy="-58" r="12" fill="#e8b58e"/><path d="M-14-60c2-16 26-16 28 0z" fill="#2c4a63"/>
    <path d="M-44-70 34 18" stroke="#f4e2bd" stroke-width="5" stroke-linecap="round"/><path d="M26 8l20 24" stroke="#f4e2bd" stroke-width="13" stroke-linecap="round"/>`,
  camp: `<path d="M-620 150C-420 40-220 12 20 14s420 40 620 136z" fill="#6f7d4a"/><path d="M-90 40 0-70 90 40z" fill="#e8843a"/><path d="M0-70 90 40H34z" fill="#b95f22"/><path d="M-26 40 0-26 26 40z" fill="#5a2c12"/>
    <path d="m128 40-14-30 14-26 15 26-15 30z" fill="#ffb52e"/><path d="m128 40-7-16 7-14 8 14z" fill="#fff0a8"/><path d="M104 42h50" stroke="#4a2f1d" stroke-width="8" stroke-linecap="round"/>`,
};

/** A fish in the net, in the middle of the picture. */
const landed = (species: string) =>
  `<ellipse rx="318" ry="168" fill="#122a2e" fill-opacity=".55"/>
  <path d="${Array.from({ length: 15 }, (_, i) => `M${-350 + i * 50}-170l170 340M${350 - i * 50}-170l-170 340`).join('')}" clip-path="url(#net)" fill="none" stroke="#dfe8dc" stroke-opacity=".5" stroke-width="3"/>
  <clipPath id="net"><ellipse rx="312" ry="162"/></clipPath>
  <ellipse rx="318" ry="168" fill="none" stroke="#a8743c" stroke-width="20"/><ellipse rx="318" ry="168" fill="none" stroke="#d9a766" stroke-width="6"/>
  <path d="M312 36 470 96" stroke="#a8743c" stroke-width="30" stroke-linecap="round"/>
  <g transform="rotate(-6) translate(-300 -150)">${fishShape(species)}</g>`;

const shapes = [
  [1200, 800],
  [1200, 900],
  [900, 1200],
  [1000, 1000],
  [1600, 700],
] as const;

/** A river valley in place of a photo: the same name always gives the same picture, of one of five shapes. */
export const scene = (name: string): Buffer => {
  const seed = seedOf(name);
  const [kind = '', ...words] = name.split('-');
  const isFish = kind === 'fish';
  // The last word tells pictures of one species apart.
  const subject = isFish ? landed(words.slice(0, -1).join('-')) : subjects[kind];
  const isClose = isFish || kind === 'reel';
  // The last light is the night, when only campers are out.
  const light = lights[seed % (kind === 'camp' ? lights.length : lights.length - 1)]!;
  // Nor does a fish fit into the last shape.
  const [width, height] = shapes[(seed >> 3) % (isFish ? shapes.length - 1 : shapes.length)]!;
  const shore = height * 0.66;
  const [sunX, sunY] = [width * (0.2 + 0.6 * hash(seed, 1)), height * (0.12 + 0.12 * hash(seed, 2))];
  const rows = [0, 1, 2, 3].map((row) =>
    hills(width, height, seed, row, mix(light.far, light.near, row / 4)),
  );

  const trees = Array.from({ length: 34 }, (_, i) => {
    const side = hash(seed + i, 3);
    const x = width * (i % 2 ? side * 0.4 - 0.03 : 1.03 - side * 0.36);
    const away = Math.abs(x / width - 0.5) * 2;
    const size = height * (0.07 + 0.17 * away * (0.6 + 0.4 * hash(i, seed)));
    return { x, y: shore + away ** 2 * height * 0.11, size };
  }).toSorted((a, b) => a.y - b.y);

  const ripples = Array.from({ length: 26 }, (_, i) => {
    const depth = hash(seed, i + 40) ** 1.6;
    const long = width * (0.03 + depth * 0.12);
    const x = width * 0.5 + (hash(i, seed + 9) - 0.5) * width * (0.5 + depth * 0.4);
    return `<path d="M${x} ${shore + 8 + depth * (height - shore)}h${long}" stroke-width="${1 + depth * 4}"/>`;
  });
  const scale = isClose ? Math.min(width, height) / 720 : height / 620;
  // Near enough to the middle to be whole where a wide card cuts off top and bottom.
  const subjectY = isClose ? 0.53 : kind === 'camp' ? 0.83 : 0.74;

  return draw(
    width,
    height,
    `<defs>
      <linearGradient id="sky" x2="0" y2="1"><stop stop-color="${light.sky[0]}"/><stop offset=".45" stop-color="${light.sky[1]}"/><stop offset=".7" stop-color="${light.sky[2]}"/></linearGradient>
      <linearGradient id="water" x2="0" y2="1"><stop stop-color="${light.sky[2]}"/><stop offset=".25" stop-color="${light.water}"/><stop offset="1" stop-color="${light.near}"/></linearGradient>
      <radialGradient id="glow"><stop stop-color="${light.sun}" stop-opacity=".75"/><stop offset="1" stop-color="${light.sun}" stop-opacity="0"/></radialGradient>
    </defs>
    <rect width="${width}" height="${height}" fill="url(#sky)"/>
    <circle cx="${sunX}" cy="${sunY}" r="${height * 0.3}" fill="url(#glow)"/>
    <circle cx="${sunX}" cy="${sunY}" r="${height * 0.04}" fill="${light.sun}"/>
    ${rows.join('')}
    <path fill="url(#water)" d="M${width * 0.46} ${shore}C${width * 0.3} ${height * 0.74} ${-width * 0.1} ${height * 0.8} ${-width * 0.1} ${height}H${width * 1.1}C${width * 1.1} ${height * 0.84} ${width * 0.72} ${height * 0.76} ${width * 0.56} ${shore}z"/>
    <g stroke="${light.sky[2]}" stroke-opacity=".38" stroke-linecap="round">${ripples.join('')}</g>
    ${trees.map(({ x, y, size }, i) => tree(x, y, size, mix(light.near, '#0a1a14', (i / 34) * 0.7))).join('')}
    ${subject ? `<g transform="translate(${width / 2} ${height * subjectY}) scale(${scale})">${subject}</g>` : ''}`,
  );
};
