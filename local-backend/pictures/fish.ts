import { hash } from '../raster/noise';
import { draw } from './draw';

const coats = [
  { of: /brown|yellow|carp|burbot/, back: '#6b5a2e', side: '#c99b3f', belly: '#f3deb0', spot: '#3b2a17' },
  { of: /brook|pike|bass|walleye/, back: '#3f5a3a', side: '#8fa85b', belly: '#efeccb', spot: '#2a3a22' },
  { of: /whitefish|grayling/, back: '#55606d', side: '#a9b4bf', belly: '#f4f6f7', spot: '#39424c' },
  { of: /./, back: '#47604f', side: '#9fb7a4', belly: '#eef2ea', spot: '#26352c' },
];

/** A fish, 600 wide and 300 high. Its species is written as in `brown-trout`. */
export const fishShape = (species: string) => {
  const seed = [...species].reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), 7) % 9973;
  const { back, side, belly, spot } = coats.find(({ of }) => of.test(species))!;
  const deep = 46 + (seed % 5) * 7;
  const spots = Array.from({ length: 46 }, (_, i) => {
    const x = 130 + hash(seed, i) * 300;
    const y = 148 - Math.sin(((x - 90) / 400) * Math.PI) * deep * (0.15 + 0.7 * hash(i, seed));
    return `<circle cx="${x}" cy="${y}" r="${2.5 + hash(i, i) * 3}"/>`;
  });
  return `<defs><linearGradient id="coat" x2="0" y2="1"><stop offset=".1" stop-color="${back}"/><stop offset=".5" stop-color="${side}"/><stop offset=".9" stop-color="${belly}"/></linearGradient></defs>
    <path fill="${back}" d="M468 150 566 82c-18 46-18 90 0 136z M250 ${150 - deep * 0.85}c30-34 76-36 106-20l-14 44z M250 ${150 + deep * 0.8}c14 30 40 40 64 36l4-44z M392 ${150 + deep * 0.45}c6 26 24 36 44 34l-6-48z"/>
    <path fill="url(#coat)" d="M40 156C100 ${150 - deep * 1.25} 330 ${150 - deep * 1.3} 486 138v24C330 ${150 + deep * 1.3} 100 ${150 + deep * 1.15} 40 156z"/>
    <g fill="${spot}" fill-opacity=".75">${spots.join('')}</g>
    <path d="M136 ${150 - deep * 0.55}q26 ${deep * 0.55} 0 ${deep * 1.1}" fill="none" stroke="${back}" stroke-width="4" stroke-opacity=".6"/>
    <circle cx="92" cy="140" r="10" fill="#f7f2dc"/><circle cx="92" cy="140" r="5.5" fill="#15171a"/>
    <path d="M42 158q22 8 44 6" fill="none" stroke="${back}" stroke-width="3.5"/>`;
};

/** In place of a species' picture. */
export const fish = (species: string, width: number): Buffer =>
  draw(600, 300, fishShape(species), width / 600);
