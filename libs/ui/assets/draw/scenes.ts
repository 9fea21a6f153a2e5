import { glyphs, place, sign, type Glyph } from './glyphs';
import { badgeAt } from './layers';
import { looks, mapScene } from './mapScene';
import { angler, canoe, fish, landscape, type Light, lights, type View } from './scenery';
import { type Drawing, type Drawings, circle, gradient, group, line, path, rect, text } from './svg';
import { contourLines, terrain } from './terrain';

const veil = (width: number, height: number, colors: string[], offsets?: number[]) => {
  const { definition, fill } = gradient(colors, 'down', offsets);
  return definition + rect(0, 0, width, height, fill);
};

/** Contour lines on a quiet ground. */
export const contourGround = (
  width: number,
  height: number,
  colors: string[],
  lines: string,
  seed = 8,
  hill = 300,
) => veil(width, height, colors) + contourLines(terrain(width, height, seed, hill, false), lines, 15, 1.6);

const photo = (width: number, height: number, view: View, ...parts: string[]): Drawing => ({
  width,
  height,
  body: landscape(width, height, view) + parts.join(''),
});

const people = { hull: '#e2570f', people: '#0c1c2e', paddle: '#f3d9a4' };

/** Stands behind white words at the top and at the bottom. */
const prompt = (light: Light, glyph: Glyph, seed: number): Drawing => {
  const [width, height] = [660, 960];
  return photo(
    width,
    height,
    { light, seed, shore: 0.6, sunAt: 0.5 },
    // A far bank with bays: this high, the water would end in a ruled line.
    path('M0 560H660V586C590 610 540 574 450 582S330 618 230 600 90 572 0 604Z', light.hills.at(-1)!),
    veil(width, height, ['#071022cc', '#07102222', '#07102233', '#071022e6'], [0, 0.32, 0.55, 0.86]),
    ...[150, 112, 76].map((radius) => circle(330, 400, radius, '#ffffff', { opacity: 0.13 })),
    place(glyph, 330, 400, 104, '#ffffff'),
  );
};

const moss: Light = {
  sky: ['#06302d', '#0f5c52', '#5fa08c', '#d9e6c3'],
  hills: ['#4d8f7d', '#23675a', '#0f4a42', '#052b28'],
  water: ['#9cc7ac', '#23675a', '#05302d'],
  sun: '#fff6d4',
};

const prompts = {
  location: [sign('map-marker'), 4],
  notifications: [sign('bell'), 14],
  tracking: [sign('map-marker-path'), 24],
} as const;

const card = (view: View, color: string, glyph: Glyph, ...parts: string[]) =>
  photo(600, 340, view, ...parts, badgeAt({ color, glyph }, 72, 72, 96));

const muted = ['#dfe5e2', '#c6d1cd'];

export const scenes: Drawings = {
  // Behind the sign-in screens. Logo and heading take the whole width of a small phone, so the sun has just
  // left them; the page hides the lower third.
  'signup-bg.jpg': photo(
    900,
    600,
    { light: lights.dusk, seed: 19, shore: 0.72, sunAt: 1.1 },
    canoe(380, 545, 3.2, people),
  ),
  'paddling_guy.jpg': photo(
    900,
    600,
    { light: lights.day, seed: 27, shore: 0.72, sunAt: 1.1 },
    canoe(380, 545, 3.6, { hull: '#ffb932', people: '#1c3c5a', paddle: '#c3320b' }, 1),
  ),
  'fishing-girls.jpg': photo(
    900,
    600,
    { light: lights.dawn, seed: 41, shore: 0.72, sunAt: 1.1 },
    angler(210, 592, 2, '#3b2146'),
    angler(470, 560, 1.5, '#5b2f55'),
  ),
  'placeholder/no_photo_placeholder.jpg': {
    width: 480,
    height: 360,
    body: contourGround(480, 360, muted, '#b5c4bf', 5, 210) + place(glyphs.fish, 240, 166, 150, '#83968f'),
  },
  'emptyState.png': {
    width: 640,
    height: 360,
    body: contourGround(640, 360, ['#0d5a66', '#0f2f55'], '#2c7f92', 8, 240),
  },
  'emptyStateIcon.png': {
    width: 120,
    height: 120,
    body: place(sign('image-filter-hdr'), 60, 60, 116, '#ffffff'),
  },
  'mapPreviewPlaceholder.png': {
    width: 640,
    height: 360,
    body:
      mapScene(640, 360, looks.light, { seed: 5, lake: false }) +
      badgeAt({ color: '#1946ba', glyph: sign('map-search') }, 320, 168, 92),
  },
  'species-presence.png': {
    width: 720,
    height: 340,
    body:
      mapScene(720, 340, looks.topographic, { seed: 9, river: 0, lake: false }) +
      path('M70 190C60 70 190 40 262 74s96 90 60 150-120 60-172 46-76-32-80-80z', '#6cb8e6', {
        stroke: '#22c55e',
        strokeWidth: 12,
      }) +
      path('M420 130c20-70 130-80 190-40s60 120 10 160-120 30-160 10-56-70-40-130z', '#6cb8e6', {
        stroke: '#22c55e',
        strokeWidth: 12,
        strokeDasharray: '30 18',
      }) +
      place(glyphs.fish, 196, 160, 116, '#ffffff') +
      place(glyphs.fish, 522, 172, 116, '#ffffff'),
  },
  'fmt/fmt-good-example.jpg': {
    width: 900,
    height: 506,
    body:
      veil(900, 506, ['#6f9a5b', '#4c7a44']) +
      rect(30, 346, 840, 88, '#f7d148', { rx: 8 }) +
      Array.from({ length: 41 }, (_, index) =>
        line(`M${50 + index * 20} 348v${index % 5 ? 18 : 36}`, '#1c2410', 3),
      ).join('') +
      Array.from({ length: 8 }, (_, index) =>
        text(String(index + 1), 150 + index * 100, 406, 28, '#1c2410', { textAnchor: 'middle' }),
      ).join('') +
      fish(450, 218, 3.9, '#7d8c4d') +
      line('M24 58v-34h60M816 24h60v34M24 448v34h60M816 482h60v-34', '#ffffff', 8),
  },
  'background/vude-reels-intro.jpeg': photo(
    900,
    640,
    { light: moss, seed: 52, shore: 0.55, sunAt: 0.25 },
    angler(640, 540, 2.2, '#04201e', '#d9e6c3'),
    veil(900, 640, ['#04201e66', '#04201e22', '#04201ecc']),
  ),
  'background/ai-observation.jpg': {
    width: 900,
    height: 640,
    body:
      veil(900, 640, ['#8ed0cf', '#2b8a97', '#0b4a5c']) +
      group(
        { opacity: 0.3 },
        ...[90, 190, 300, 420, 540].map((y, index) =>
          line(
            `M-40 ${y}q60-${24 + index * 4} 120 0t120 0t120 0t120 0t120 0t120 0t120 0t120 0`,
            '#ffffff',
            5,
          ),
        ),
      ) +
      fish(450, 320, 3.3, '#6f8548', -6) +
      line('M96 150V96h60M744 96h60v54M96 490v54h60M744 544h60v-54', '#ffffff', 9),
  },
  'background/modal-bg-1.jpg': {
    width: 720,
    height: 1280,
    body: contourGround(720, 1280, ['#0f0f33', '#123c6b', '#0b6179'], '#2a6f94', 15, 420),
  },
  'background/modal-bg-2.jpg': {
    width: 720,
    height: 1280,
    body: contourGround(720, 1280, ['#10201d', '#04443f', '#376a5e'], '#2f7f70', 26, 420),
  },
  'map/tu-event-drawer-header.png': photo(
    720,
    300,
    { light: lights.day, seed: 64, shore: 0.56, sunAt: 0.85 },
    angler(210, 262, 1.2, '#10343a'),
    angler(330, 246, 0.95, '#1d4a4c'),
    badgeAt({ color: '#872a72', glyph: sign('calendar-star') }, 620, 190, 120),
  ),
  'conservationEasements/boatingAccessEasementCard.png': card(
    { light: lights.day, seed: 61, shore: 0.55 },
    '#1f55d6',
    sign('kayaking'),
    canoe(360, 262, 2, people),
  ),
  'conservationEasements/fishingAccessEasementCard.png': card(
    { light: lights.dawn, seed: 62, shore: 0.58, sunAt: 0.82 },
    '#068f56',
    sign('hook'),
    angler(270, 292, 1.4, '#2a1f45'),
  ),
  'conservationEasements/hikingAccessEasementCard.png': card(
    { light: lights.forest, seed: 63, shore: 1 },
    '#7a5a1e',
    sign('hiking'),
    path('M250 340c30-60 130-50 110-90s-60-30-40-60l6 0c-8 26 60 24 66 66s-50 40-40 84z', '#e8d9b0'),
    place(sign('hiking'), 452, 226, 130, '#10302b'),
  ),
};

for (const [kind, [glyph, seed]] of Object.entries(prompts)) {
  scenes[`permissions/td/allow-${kind}-bg.jpg`] = prompt(lights.dusk, glyph, seed);
  scenes[`permissions/qm/allow-${kind}-bg.jpg`] = prompt(moss, glyph, seed);
}
