import { glyphs, place, sign } from './glyphs';
import { bigLake, depths, parcels, privateRed, publicGreen } from './maps';
import { chip, dot, looks, mapScene, onRiver, stretch } from './mapScene';
import { type Badge, badge, pin } from './pins';
import { fishing, paddling, routeColors } from './pois';
import { canoe, fish, landscape, lights } from './scenery';
import { type Drawing, type Drawings, circle, group, line, mix, path, randomizer } from './svg';
import { bands, terrain } from './terrain';
import { swatches } from './weather';

const width = 900;
const height = 450;
const banner = (...parts: string[]): Drawing => ({ width, height, body: parts.join('') });
const scene = (look: keyof typeof looks, options = {}) =>
  mapScene(width, height, looks[look], { seed: 5, ...options });

/** A map icon of the given size, its middle or tip at the point. */
export const badgeAt = (of: Badge, x: number, y: number, size: number) =>
  group(
    { transform: `translate(${x - size / 2} ${y - size / 2}) scale(${size / 128})` },
    badge(of, 'light').body,
  );
export const pinAt = (of: Badge, x: number, y: number, size: number) =>
  group({ transform: `translate(${x - size / 2} ${y - size}) scale(${size / 128})` }, pin(of, 'light').body);

const pointsOn = (of: Record<string, Badge>, kinds: string[]) =>
  kinds
    .map((kind, index) => {
      const { x, y } = onRiver((index + 0.6) / kinds.length, width, height, 5);
      return badgeAt(of[kind]!, x, y + [-92, 6, 96][index % 3]!, 84);
    })
    .join('');

const coverage = (color: string, seed: number) => {
  const mast = { x: 450, y: 236 };
  return banner(
    scene('light', { lake: false }),
    group(
      {},
      bands(terrain(width, height, seed, 300, false), ['#00000000', `${color}44`, '#00000000', `${color}44`]),
    ),
    ...[190, 130, 72].map((radius) =>
      circle(mast.x, mast.y, radius, color, {
        fillOpacity: 0.2,
        stroke: color,
        strokeWidth: 4,
        strokeOpacity: 0.6,
      }),
    ),
    circle(mast.x, mast.y, 58, '#ffffff'),
    place(sign('radio-tower'), mast.x, mast.y, 78, mix(color, '#000000', 0.15)),
  );
};

const carriers = {
  verizon: ['#c4292b', 21],
  att: ['#0066f1', 34],
  tmobile: ['#e000d6', 47],
  'us-cellular': ['#f08c16', 58],
} as const;

/** A cicada on a reed, seen from above. */
const cicada = (x: number, y: number, scale: number) => {
  const wing = (side: number) =>
    path(
      `M${side * 9}-22C${side * 60}-20 ${side * 66} 60 ${side * 30} 104 ${side * 12} 70 ${side * 6} 20 ${side * 9}-22z`,
      '#fff4d6',
      {
        fillOpacity: 0.72,
        stroke: '#b4681c',
        strokeWidth: 2.5,
      },
    ) +
    line(
      `M${side * 11}-14q${side * 34} 50 ${side * 19} 112M${side * 18} 0q${side * 36} 30 ${side * 24} 76`,
      '#b4681c',
      1.6,
    );
  return group(
    { transform: `translate(${x} ${y}) rotate(24) scale(${scale})` },
    line('M-14-30l-24-14M14-30l24-14M-16-8l-26 4M16-8l26 4', '#1a1410', 4),
    path('M-18-32C-20 20-14 62 0 86 14 62 20 20 18-32z', '#241a14'),
    line('M-14 14h28M-13 30h26M-11 46h22M-7 62h14', '#c3702a', 3),
    wing(-1),
    wing(1),
    path('M-24-30c0-22 10-32 24-32s24 10 24 32z', '#1a1410'),
    circle(-21, -48, 7.5, '#e0341f'),
    circle(21, -48, 7.5, '#e0341f'),
  );
};

const reeds = (color: string) => {
  const random = randomizer(12);
  return Array.from({ length: 42 }, () => {
    const x = random() * width;
    const top = height - 60 - random() * 170;
    return line(
      `M${x} ${height}Q${x + 8} ${top + 70} ${x + (random() - 0.3) * 60} ${top}`,
      color,
      3 + random() * 4,
    );
  }).join('');
};

const route = (from: number, to: number, color: string) =>
  line(stretch(from, to, width, height, 5), '#ffffff', 22) +
  line(stretch(from, to, width, height, 5), color, 14);

export const layers: Drawings = {
  'layers/carp-slam.jpg': banner(
    landscape(width, height, { light: lights.dawn, shore: 0.5, sunAt: 0.2, seed: 17 }),
    fish(500, 320, 2.1, '#b5893c', -4, false),
    badgeAt({ color: '#872a72', glyph: sign('trophy') }, 762, 118, 120),
  ),
  'layers/conservation.jpg': banner(
    landscape(width, height, { light: lights.forest, seed: 21 }),
    badgeAt({ color: '#5d7a1c', glyph: sign('leaf') }, 450, 190, 150),
  ),
  'layers/hatches.jpg': banner(
    landscape(width, height, { light: lights.dawn, shore: 1, sunAt: 0.24, seed: 33 }),
    reeds('#26355c'),
    cicada(560, 220, 1.75),
  ),
  'layers/lake-depth.jpg': banner(
    scene('topographic', { river: 0, lake: false }),
    group({ transform: 'translate(140 -40) scale(2.5 2.15)' }, depths(bigLake, 122, 116, 0.9)),
    ...[
      ['5 ft', 268, 208],
      ['20 ft', 352, 330],
      ['45 ft', 470, 214],
    ].map(([words, x, y]) => chip(String(words), Number(x), Number(y), 20, '#ffffff', '#0b3c78')),
  ),
  'layers/land/land.jpg': banner(
    scene('satellite', {
      under: parcels(
        width,
        height,
        [publicGreen, privateRed, publicGreen, publicGreen, privateRed],
        '#ffffff',
      ),
    }),
  ),
  'layers/land/legend.png': swatches([
    ['#a4f6a2', 'Public land'],
    ['#f98f8f', 'Private land'],
  ]),
  'layers/my-content.jpg': banner(
    scene('topographic'),
    route(0.2, 0.74, '#1946ba'),
    ...[0.2, 0.47, 0.74].map((share, index) => {
      const { x, y } = onRiver(share, width, height, 5);
      const kinds: Badge[] = [
        { color: '#eb450b', glyph: sign('star') },
        { color: '#e2570f', glyph: glyphs.fish, fill: 0.7 },
        { color: '#eb450b', glyph: sign('tent') },
      ];
      return pinAt(kinds[index]!, x, y, 138);
    }),
  ),
  'layers/pois.jpg': banner(
    scene('satellite', { roads: true }),
    pointsOn(fishing, ['accessPoint', 'shop', 'campsite', 'flowStation', 'parking', 'boatRamp', 'waterfall']),
  ),
  'layers/pois-td.jpg': banner(
    scene('topographic'),
    pointsOn(paddling, [
      'accessPoint',
      'classTwo',
      'campsite',
      'flowStation',
      'hazard',
      'boatRamp',
      'lodging',
    ]),
  ),
  'layers/routes.jpg': banner(
    scene('satellite', { lake: false }),
    route(0.04, 0.34, routeColors.whitewater),
    route(0.38, 0.68, routeColors.river),
    route(0.72, 0.97, routeColors.lake),
    ...[0.04, 0.38, 0.72].map((share) => {
      const { x, y } = onRiver(share, width, height, 5);
      return dot(x, y, 22, '#0f0f33');
    }),
  ),
  'layers/water-bodies.jpg': banner(
    landscape(width, height, { light: lights.day, seed: 3, shore: 0.56, sunAt: 0.75 }),
    canoe(300, 340, 1.9, { hull: '#c3320b', people: '#10343a', paddle: '#f3d9a4' }),
  ),
};

for (const [carrier, [color, seed]] of Object.entries(carriers)) {
  layers[`layers/cell-coverage/${carrier}.jpg`] = coverage(color, seed);
  layers[`layers/cell-coverage/${carrier}-legend.png`] = swatches([
    [mix(color, '#ffffff', 0.5), 'Data or voice'],
    [mix(color, '#ffffff', 0.12), 'Data and voice'],
    ['#ffffff', 'No coverage'],
  ]);
}
