// What the phones in the pictures show.
import { glyphs, place, sign } from './glyphs';
import { parcels } from './maps';
import { looks } from './mapScene';
import {
  cobalt,
  facts,
  heading,
  ink,
  mapPlaces,
  panel,
  phoneMap,
  screen,
  searchBar,
  switchRow,
  trendLine,
  waterRow,
} from './phone';
import { fish, landscape, lights } from './scenery';
import { clipped, group, rect, text } from './svg';

export const explore = (look: keyof typeof looks = 'topographic') =>
  phoneMap(look) +
  mapPlaces(['accessPoint', 'campsite', 'flowStation', 'boatRamp', 'hazard']) +
  searchBar('Search rivers and lakes');

export const conditions =
  heading('My Waters', 'Updated 5 minutes ago') +
  waterRow(150, 'Alder River', '420 cfs', '54 °F', 'good') +
  waterRow(262, 'Upper Fork', '1,280 cfs', '49 °F', 'high') +
  waterRow(374, 'Mill Creek', '35 cfs', '61 °F', 'low') +
  waterRow(486, 'Stone River', '610 cfs', '56 °F', 'good') +
  waterRow(598, 'Otter Lake', 'Calm', '63 °F', 'good');

export const forecast =
  rect(0, 0, 390, 800, '#2b78b8') +
  text('Alder River', 195, 100, 27, '#ffffff', { textAnchor: 'middle' }) +
  place(sign('weather-partly-cloudy'), 195, 200, 130, '#ffffff') +
  text('64°', 200, 320, 84, '#ffffff', { textAnchor: 'middle' }) +
  ['Now', '2 PM', '4 PM', '6 PM']
    .map((hour, index) => {
      const x = 62 + index * 89;
      const glyph = (['weather-sunny', 'weather-partly-cloudy', 'weather-rainy', 'weather-night'] as const)[
        index
      ]!;
      return (
        rect(x - 38, 410, 76, 150, '#ffffff', { rx: 20, opacity: 0.2 }) +
        text(hour, x, 438, 16, '#ffffff', { textAnchor: 'middle' }) +
        place(sign(glyph), x, 482, 42, '#ffffff') +
        text(`${64 - index * 3}°`, x, 532, 20, '#ffffff', { textAnchor: 'middle' })
      );
    })
    .join('') +
  rect(24, 590, 342, 160, '#ffffff', { rx: 24, opacity: 0.2 }) +
  text('Wind 6 mph, calmer by evening', 195, 618, 17, '#ffffff', { textAnchor: 'middle' }) +
  trendLine(48, 646, 294, 80, [0.5, 0.7, 0.95, 0.8, 0.5, 0.35, 0.2, 0.15], '#ffffff');

export const layersScreen =
  heading('Map layers') +
  switchRow(140, 'Rivers', sign('waves'), '#1f7fc4', true) +
  switchRow(226, 'Public land', sign('pine-tree'), '#068f56', true) +
  switchRow(312, 'Lake depth', glyphs.lake, '#125f78', false) +
  switchRow(398, 'Wind', sign('weather-windy'), '#5a6472', true) +
  switchRow(484, 'Rapids', glyphs.rapids, '#d9860a', true) +
  switchRow(570, 'Campsites', sign('tent'), '#004c47', false) +
  switchRow(656, 'Wildfires', sign('fire'), '#d6401a', false);

export const filters =
  heading('Filter waters') +
  [
    ['Trout', 24, 160, true],
    ['Bass', 118, 160, false],
    ['Salmon', 208, 160, true],
    ['Boat ramp', 24, 300, true],
    ['Campsites', 166, 300, true],
    ['Parking', 24, 360, false],
    ['I', 24, 500, true],
    ['II', 80, 500, true],
    ['III', 147, 500, false],
    ['IV', 225, 500, false],
  ]
    .map(([words, x, y, on]) => {
      const width = String(words).length * 11 + 34;
      return (
        rect(Number(x), Number(y), width, 46, on ? cobalt : '#ffffff', {
          rx: 23,
          stroke: cobalt,
          strokeWidth: 2,
        }) +
        text(String(words), Number(x) + width / 2, Number(y) + 23, 18, on ? '#ffffff' : cobalt, {
          textAnchor: 'middle',
        })
      );
    })
    .join('') +
  text('Access', 24, 270, 20, ink) +
  text('Rapids by class', 24, 470, 20, ink) +
  rect(24, 690, 342, 60, cobalt, { rx: 30 }) +
  text('Show 48 waters', 195, 720, 20, '#ffffff', { textAnchor: 'middle' });

export const photoCard = (x: number, y: number, width: number, height: number) =>
  clipped(
    rect(x, y, width, height, '#000000', { rx: 26 }),
    group(
      { transform: `translate(${x} ${y})` },
      landscape(width, height, { light: lights.day, shore: 0.42, seed: 5, sunAt: 0.82 }),
      fish(width * 0.5, height * 0.66, width / 250, '#7d8c4d', -5),
    ),
  );

export const journal =
  heading('Journal', '12 catches this season') +
  photoCard(18, 150, 354, 240) +
  panel(18, 406, 354, 120) +
  text('Rainbow trout', 40, 440, 23, ink) +
  text('18.4 in  ·  Alder River', 40, 474, 17, '#7b7b91', { fontWeight: 500 }) +
  facts(546, [
    [sign('thermometer'), '54 °F', 'Water'],
    [sign('waves'), '420 cfs', 'Flow'],
    [sign('moon-waning-crescent'), 'Crescent', 'Moon'],
  ]);

export const fields = (colors: string[]) =>
  phoneMap('satellite', { under: parcels(screen.width, screen.height, colors, '#ffffff') });
