import { glyphs, letters, place, sign, waves } from './glyphs';
import { looks, mapScene } from './mapScene';
import { badge, pin } from './pins';
import { fishing } from './pois';
import { landscape } from './scenery';
import {
  type Drawing,
  type Drawings,
  circle,
  clipped,
  gradient,
  group,
  line,
  path,
  randomizer,
  rect,
  text,
} from './svg';
import { bands, terrain } from './terrain';

/** The paddling brand's mark, as on its app icon: a canoe with its paddle over the water. */
const mark = (x: number, y: number, size: number, color: string) =>
  group(
    { transform: `translate(${x - size / 2} ${y - size / 2}) scale(${size / 24})` },
    line('M16.8 3.5L12 11', color, 1.7),
    path('M16.1 3.4c.3-1.8.9-2.5 2-3 .6 1.3.3 2.3-.6 3.6z', color, {
      stroke: color,
      strokeLinejoin: 'round',
    }),
    path('M3.500 9q8.500 2.7 17 0c.2 4.8-1.7 6.5-4.6 6.5H8.100C5.200 15.5 3.3 13.8 3.5 9z', color, {
      stroke: color,
      strokeLinejoin: 'round',
    }),
    waves(19, 23)(color),
  );

const word = (words: string, width: number, height: number, color: string, size: number): Drawing => ({
  width,
  height,
  body: text(words, width / 2, height / 2, size, color, { textAnchor: 'middle', fontWeight: 700 }),
});

/** The brand's name with its mark in front. */
const wordmark = (words: string, color: string, symbol = mark): Drawing => {
  const width = Math.round(150 + words.length * 56);
  return {
    width,
    height: 128,
    body: symbol(62, 64, 104, color) + text(words, 130, 66, 92, color, { fontWeight: 700 }),
  };
};

/** Reads upwards beside the map; the edge keeps it legible on any ground. */
const upright = (words: string): Drawing => ({
  width: 66,
  height: 300,
  body: group(
    { transform: 'translate(33 150) rotate(-90)' },
    text(words, 0, 0, 48, '#ffffff', {
      textAnchor: 'middle',
      stroke: '#0b1513',
      strokeOpacity: 0.55,
      strokeWidth: 7,
      'paint-order': 'stroke',
    }),
  ),
});

const event = (ink: string): Drawing => ({
  width: 240,
  height: 120,
  body:
    rect(4, 4, 232, 112, 'none', { rx: 26, stroke: ink, strokeWidth: 7 }) +
    text('TEXAS 25', 120, 42, 36, ink, { textAnchor: 'middle', fontWeight: 700 }) +
    text('OTF', 120, 84, 32, ink, { textAnchor: 'middle' }),
});

const flame = sign('fire');
const fireTile = (): string => {
  const burnt = terrain(240, 240, 95, 150, false);
  return (
    mapScene(240, 240, looks.dark, { roads: false }) +
    group({ opacity: 0.8 }, bands(burnt, ['#00000000', '#00000000', '#7a2a15', '#c9461a', '#f58a2a'])) +
    place(flame, 120, 120, 130, '#ffffff')
  );
};

const burning = {
  sky: ['#2a0f1d', '#7a2418', '#e2641f', '#ffc765'],
  hills: ['#9c3a1c', '#6b2418', '#3d1512', '#1b0a0b'],
  water: ['#e88a3c', '#7a2f1c', '#1f0d10'],
  sun: '#ffe3a6',
};

const banner = (): string => {
  const glow = gradient(['#ff8a1f00', '#ff8a1fcc']);
  const random = randomizer(77);
  return clipped(
    rect(0, 0, 900, 420, '#000000'),
    landscape(900, 420, { light: burning, shore: 1, seed: 71, sunAt: 0.7 }),
    glow.definition,
    rect(0, 210, 900, 210, glow.fill, { opacity: 0.45 }),
    // Sparks over the trees.
    ...Array.from({ length: 120 }, () =>
      circle(random() * 900, 60 + random() ** 0.5 * 340, 1 + random() * 2.4, '#ffd27a', {
        opacity: 0.35 + random() * 0.6,
      }),
    ),
  );
};

/** These grow with the fire: the map draws them at half, full or one and a half times their size. */
const fire = (color: string) => badge({ color, glyph: flame, fill: 0.72 }, 'light', 48);

const tile = (color: string, glyph = sign('map')): Drawing => ({
  width: 128,
  height: 128,
  body: rect(0, 0, 128, 128, color, { rx: 28 }) + place(glyph, 64, 64, 84, '#ffffff'),
});

export const signs: Drawings = {
  'icons/american-rivers.png': {
    width: 375,
    height: 150,
    body:
      place(waves(8, 12.5, 17), 58, 75, 112, '#1f7fc4') +
      text('American', 124, 50, 52, '#1f7fc4', { fontWeight: 700 }) +
      text('Rivers', 124, 104, 52, '#1f7fc4', { fontWeight: 700 }),
  },
  'icons/default-waypoint.png': pin({ color: '#eb450b', glyph: sign('star') }, 'light'),
  'icons/fish-species.png': tile('#5a6472', glyphs.fish),
  'icons/fish-species-selected.png': tile('#068f56', glyphs.fish),
  'icons/land-trust-layer-icon.png': tile('#6b4a1f', sign('barn')),
  'icons/logged-catch.png': badge(fishing.catch!, 'light'),
  'icons/rapidsCard.png': badge(fishing.rapids!, 'light'),
  'icons/td-black-logo.png': wordmark('Tandrel', '#0b1513'),
  'icons/td-white-logo.png': wordmark('Tandrel', '#ffffff'),
  'icons/Texas-25-OTF-Dark.png': event('#f3f0e9'),
  'icons/Texas-25-OTF-Light.png': event('#122320'),
  'onboarding/tandrel-white.png': wordmark('Tandrel', '#ffffff'),
  'onboarding/quillmere-fish-logo.png': {
    ...wordmark('Quillmere Fish', '#ffffff', (x, y, size, color) => place(glyphs.fish, x, y, size, color)),
    width: 792, // its letters are narrow
  },
  'wildfire/WildfireBanner.png': { width: 900, height: 420, body: banner() },
  'wildfire/WildfireBannerIcon.png': badge({ color: '#d6401a', glyph: flame, fill: 0.7 }, 'light'),
  'wildfire/WildfireInfoPageBadge.png': tile('#d6401a', flame),
  'wildfire/WildfirelayerImg.png': { width: 240, height: 240, body: fireTile() },
  'wildfire/fireIcon.png': { width: 96, height: 96, body: place(flame, 48, 48, 96, '#e2570f') },
  'wildfire/fireIconInverse.png': { width: 96, height: 96, body: place(flame, 48, 48, 96, '#ffffff') },
  'wildfire/wildfireContainedPOI.png': fire('#2f8f4e'),
  'wildfire/wildfirePOI.png': fire('#e88312'),
  'wildfire/wildfireUncontainedPOI.png': fire('#c92a1c'),
  'calTrout.png': badge({ color: '#a3331c', glyph: letters('CT', 15) }, 'light', 96),
  'tuCosta.png': badge({ color: '#872a72', glyph: letters('TU', 15) }, 'light', 96),
  'guideslyLogo.png': word('Guidesly', 360, 84, '#1f7fc4', 72),
  'mapbox-vertical.png': upright('Mapbox'),
  'garmin-logo-vertical.png': upright('Garmin'),
};

const reelSize = 560;

/** A fly reel with a river cut into its side. */
const reel = (style: 'light' | 'dark', ported: boolean): Drawing => {
  const metal =
    style === 'light'
      ? ['#f4f6f7', '#b9c2c8', '#e6eaec', '#8f9aa2']
      : ['#4d565c', '#1b2023', '#3a4247', '#0d1012'];
  const face = gradient(metal);
  const rim = gradient([...metal].toReversed());
  const cut = style === 'light' ? '#1f5f7c' : '#7fd3dc';
  const hole = '#0b1513';
  const at = (angle: number, radius: number) => [
    280 + Math.cos(angle) * radius,
    262 + Math.sin(angle) * radius,
  ];
  const disc = (radius: number, fill: string, more = {}) =>
    rect(280 - radius, 262 - radius, radius * 2, radius * 2, fill, { rx: radius, ...more });
  return {
    width: reelSize,
    height: reelSize,
    body:
      face.definition +
      rim.definition +
      path('M168 520c40-16 60-30 66-60h92c6 30 26 44 66 60z', rim.fill) +
      disc(236, rim.fill) +
      disc(216, face.fill, { stroke: metal[3], strokeWidth: 3 }) +
      (ported
        ? Array.from({ length: 18 }, (_, index) => {
            const [x, y] = at((index / 18) * Math.PI * 2, 186);
            return rect(x! - 15, y! - 15, 30, 30, hole, {
              rx: 15,
              opacity: 0.85,
              stroke: metal[1],
              strokeWidth: 3,
            });
          }).join('')
        : disc(190, 'none', { stroke: metal[3], strokeWidth: 2, opacity: 0.6 })) +
      clipped(
        disc(158, '#000000'),
        line('M110 200c70-26 90 50 150 30s70-60 120-30 50 70 90 60', cut, 13),
        line(
          'M190 90c-10 60 40 80 34 140M330 110c20 40-30 70-20 104M250 420c10-60 70-70 66-130 0-40 10-60 34-86',
          cut,
          6,
        ),
      ) +
      disc(32, rim.fill, { stroke: metal[3], strokeWidth: 3 }) +
      rect(396, 330, 58, 58, rim.fill, { rx: 29, stroke: metal[3], strokeWidth: 3 }) +
      rect(409, 343, 32, 32, face.fill, { rx: 16 }),
  };
};

for (const style of ['light', 'dark'] as const) {
  signs[`vude-reels/vude-reel-mockup-${style}-ported.png`] = reel(style, true);
  signs[`vude-reels/vude-reel-mockup-${style}-solid.png`] = reel(style, false);
}
