import { hash } from '../raster/noise';
import { draw } from './draw';

const side = 600;

const pick = <T>(values: readonly T[], seed: number, turn: number) =>
  values[Math.floor(hash(seed, turn) * values.length)]!;

const grounds = ['#8fbcd4', '#9cc4a8', '#e3b98a', '#b7a8d0', '#d9a3a0', '#8fb8b4'] as const;
const skins = ['#f2c9a5', '#e0aa80', '#b97a50', '#8a5535', '#f6d7bd'] as const;
const hairs = ['#2b1d16', '#5d3a22', '#a8652c', '#d8ad5c', '#8d8d92', '#1b1b22'] as const;
const vests = ['#d9482f', '#1f6fb2', '#e0a52e', '#2e7d5b', '#5b4a9c'] as const;

/** Behind the head, and over the forehead. */
const cuts = [
  [
    'M180 250a120 130 0 0 1 240 0v30H180z',
    'M186 250c20-70 90-96 150-70 46 16 70 40 78 80-70-6-150-20-190-60-8 20-20 38-38 50z',
  ],
  [
    'M170 250a130 136 0 0 1 260 0v190c-20 20-50 16-60-10H230c-10 26-40 30-60 10z',
    'M188 262c6-80 60-112 112-112s106 32 112 112c-50-20-92-50-112-92-20 42-62 72-112 92z',
  ],
  [
    'M176 250a124 130 0 0 1 248 0v20H176z',
    'M186 240c0-60 50-98 114-98s114 38 114 98c-20-30-60-44-114-44s-94 14-114 44z',
  ],
] as const;

const cap = (color: string) =>
  `<path fill="${color}" d="M182 226c0-66 52-100 118-100s118 34 118 100z"/><path fill="${color}" d="M176 218h200c50 0 90 10 98 30H176z"/><path d="M182 222h236" stroke="#000" stroke-opacity=".18" stroke-width="8"/>`;

/** Somebody in a life vest: who it is decides the looks. */
export const face = (seed: number): Buffer => {
  const [skin, hair, vest] = [pick(skins, seed, 1), pick(hairs, seed, 2), pick(vests, seed, 3)];
  const [behind, before] = pick(cuts, seed, 4);
  return draw(
    side,
    side,
    `<rect width="${side}" height="${side}" fill="${pick(grounds, seed, 5)}"/>
    <path fill="#fff" fill-opacity=".22" d="M0 420c90-34 180-34 300 0s210 34 300 0v180H0z"/>
    <path fill="${hair}" d="${behind}"/>
    <path fill="${skin}" d="M252 350h96v90h-96z"/><path d="M252 392c30 22 66 22 96 0v22c-30 20-66 20-96 0z" fill="#000" fill-opacity=".12"/>
    <path fill="#33465a" d="M90 600c0-110 70-170 162-178 20 30 76 30 96 0 92 8 162 68 162 178z"/>
    <path fill="${vest}" d="M150 600c0-90 20-140 66-166l50 60h68l50-60c46 26 66 76 66 166z"/><path d="M300 494v106M176 548h248" stroke="#fff" stroke-opacity=".55" stroke-width="10"/>
    <ellipse cx="300" cy="270" rx="104" ry="124" fill="${skin}"/>
    ${hash(seed, 6) < 0.35 ? cap(vest) : `<path fill="${hair}" d="${before}"/>`}
    <g fill="#20242c"><circle cx="262" cy="276" r="10"/><circle cx="338" cy="276" r="10"/></g>
    <path d="M244 250q18-12 36 0M320 250q18-12 36 0" fill="none" stroke="${hair}" stroke-width="8" stroke-linecap="round"/>
    <path d="M300 286q-12 26 4 30" fill="none" stroke="#000" stroke-opacity=".25" stroke-width="6" stroke-linecap="round"/>
    <path d="M258 334q42 36 84 0" fill="none" stroke="#8c2f2f" stroke-width="9" stroke-linecap="round"/>`,
  );
};

const inks = ['#164863', '#7a2e2a', '#245c3f', '#4b3b7c', '#8a5a14', '#1f2d3d'] as const;

/** What a sign shows, by a word of its name. */
const emblems: Record<string, string> = {
  waves:
    '<path d="M150 240q50-50 100 0t100 0 100 0M150 320q50-50 100 0t100 0 100 0M150 400q50-50 100 0t100 0 100 0" fill="none" stroke="#fff" stroke-width="30" stroke-linecap="round"/>',
  hills:
    '<path d="M120 420 250 200l70 116 44-66 116 170z" fill="#fff"/><circle cx="412" cy="190" r="36" fill="#fff"/>',
  drop: '<path d="M300 130c70 100 112 156 112 220a112 112 0 0 1-224 0c0-64 42-120 112-220z" fill="#fff"/>',
  paddles:
    '<g fill="#fff"><g id="paddle" transform="rotate(42 300 300)"><rect x="290" y="220" width="20" height="262" rx="8"/><rect x="262" y="470" width="76" height="22" rx="11"/><path d="M262 96q0-22 22-22h32q22 0 22 22v112q0 18-14 28l-14 12h-20l-14-12q-14-10-14-28z"/></g><use href="#paddle" transform="matrix(-1 0 0 1 600 0)"/></g>',
  book: '<path d="M288 200c-40-30-100-36-158-26v226c58-10 118-4 158 26zM312 200c40-30 100-36 158-26v226c-58-10-118-4-158 26z" fill="#fff"/>',
  mitten:
    '<path d="M214 390V240c0-110 150-110 150 0v54l26-40c28-42 84-10 60 36l-58 100z" fill="#fff"/><rect x="204" y="408" width="198" height="54" rx="16" fill="#fff"/>',
  cup: '<path d="M170 250h220v110a90 90 0 0 1-90 90h-40a90 90 0 0 1-90-90z" fill="#fff"/><path d="M390 280h24a44 44 0 0 1 0 88h-28" fill="none" stroke="#fff" stroke-width="24"/><path d="M236 214q-24-28 0-56t0-56M320 214q-24-28 0-56t0-56" fill="none" stroke="#fff" stroke-width="18" stroke-linecap="round"/>',
  boat: '<path d="M110 250c40 100 340 100 380 0-30 140-350 140-380 0z" fill="#fff"/><path d="M130 420h340M210 330v90M390 330v90" stroke="#fff" stroke-width="26" stroke-linecap="round"/>',
};

const plainEmblems = ['waves', 'hills', 'drop', 'paddles'].map((name) => emblems[name]!);

/** The sign of a shop, a brand or a club. */
export const sign = (name: string, seed: number): Buffer => {
  const known = name.split('-').find((word) => Object.hasOwn(emblems, word));
  return draw(
    side,
    side,
    `<rect width="${side}" height="${side}" fill="${pick(inks, seed, 8)}"/><circle cx="300" cy="300" r="252" fill="none" stroke="#fff" stroke-opacity=".35" stroke-width="10"/>
    <g transform="translate(54 54) scale(.82)">${known ? emblems[known] : pick(plainEmblems, seed, 12)}</g>`,
  );
};

/** A banner that says what there is to buy, and where: `ad-drop-dry-bags`. */
export const ad = (name: string, seed: number): Buffer => {
  const [, emblem = '', ...words] = name.split('-');
  const title = words.join(' ').replace(/^./, (letter) => letter.toUpperCase());
  return draw(
    1200,
    675,
    `<rect width="1200" height="675" fill="${pick(inks, seed, 8)}"/>
    <path fill="#fff" fill-opacity=".1" d="M0 500q150-70 300 0t300 0 300 0 300 0v175H0zM0 580q150-70 300 0t300 0 300 0 300 0v95H0z"/>
    <circle cx="270" cy="320" r="190" fill="#fff" fill-opacity=".14"/><g transform="translate(45 95) scale(.75)">${emblems[emblem] ?? ''}</g>
    <g fill="#fff"><text x="520" y="330" font-size="104" font-weight="700">${title}</text><text x="524" y="410" font-size="50" font-weight="500">${words.join('-')}.example</text></g>`,
  );
};
