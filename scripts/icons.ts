// Draws each brand's app icon, splash picture and notification icon: `npm run icons`.
import { mkdirSync, writeFileSync } from 'node:fs';

import { Resvg } from '@resvg/resvg-js';

import { palette } from '../libs/ui/theme/palette';

interface Look {
  sky: [string, string];
  water: string;
  sun: string;
  subject: string;
}

const white = '#ffffff';

/** A canoe from the side, with its paddle. */
const canoe = (hull: string) => `
  <path d="M 690 268 L 500 560" stroke="${hull}" stroke-width="26" stroke-linecap="round"/>
  <path d="M 668 262 q 20 -74 74 -92 q 22 52 -22 122 z" fill="${hull}" stroke="${hull}" stroke-width="10" stroke-linejoin="round"/>
  <path d="M 212 470 q 300 96 600 0 q 6 170 -160 190 h -280 q -166 -20 -160 -190 z" fill="${hull}" stroke="${hull}" stroke-width="20" stroke-linejoin="round"/>`;

/** A fish that leaps over the water. */
const fish = (body: string) => `
  <g transform="rotate(-24 512 440)">
    <path d="M 236 440 q 150 -190 360 -120 q 90 30 130 84 l 120 -96 q -24 132 0 264 l -120 -96 q -40 54 -130 84 q -210 70 -360 -120 z" fill="${body}" stroke="${body}" stroke-width="20" stroke-linejoin="round"/>
    <circle cx="372" cy="410" r="24" fill="HOLE"/>
    <path d="M 470 340 q 50 100 0 200" stroke="HOLE" stroke-width="20" fill="none" stroke-linecap="round"/>
  </g>`;

const wave = (y: number, colour: string, width = 40) =>
  `<path d="M 60 ${y} q 75 -70 150 0 t 150 0 t 150 0 t 150 0 t 150 0 t 150 0" stroke="${colour}" stroke-width="${width}" fill="none" stroke-linecap="round"/>`;

const { brand: colours, teal } = palette;
const brands: Record<string, Look & { draw: (colour: string) => string }> = {
  tandrel: {
    sky: [colours.cobalt, colours.lake],
    water: colours.waterways,
    sun: colours.ochre,
    subject: white,
    draw: canoe,
  },
  quillmere: {
    sky: [teal[10], colours.teal],
    water: colours.sky,
    sun: colours.ochre,
    subject: white,
    draw: fish,
  },
};

const svg = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1024 1024" fill="none">${content}</svg>`;
const scaled = (content: string, scale: number) =>
  `<g transform="translate(512 512) scale(${scale}) translate(-512 -512)">${content}</g>`;

for (const [brand, { draw, sky, subject, sun, water }] of Object.entries(brands)) {
  const background = `
    <defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${sky[0]}"/><stop offset="1" stop-color="${sky[1]}"/></linearGradient></defs>
    <rect width="1024" height="1024" fill="url(#sky)"/>`;
  const scene = (hole: string) =>
    `<circle cx="360" cy="300" r="104" fill="${sun}"/>${draw(subject).replaceAll('HOLE', hole)}${wave(724, water)}${wave(836, water, 30)}`;
  const pictures: Record<string, [string, number]> = {
    icon: [background + scaled(scene(sky[1]), 0.98), 1024],
    // Android cuts its own shape out of this one: only the middle two thirds are sure to be seen.
    foreground: [scaled(scene(sky[1]), 0.62), 1024],
    splash: [scaled(scene(sky[1]), 0.98), 512],
    notification: [draw(white).replaceAll('HOLE', '#00000000') + wave(760, white, 60), 96],
  };
  mkdirSync(`assets/${brand}`, { recursive: true });
  for (const [name, [content, width]] of Object.entries(pictures)) {
    const picture = new Resvg(svg(content), { fitTo: { mode: 'width', value: width } }).render().asPng();
    writeFileSync(`assets/${brand}/${name}.png`, picture);
  }
}
