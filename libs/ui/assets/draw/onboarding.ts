import { glyphs, place, sign } from './glyphs';
import { pinAt } from './layers';
import { bigLake, depths, parcels, privateRed, publicGreen } from './maps';
import { looks, mapScene } from './mapScene';
import {
  bubble,
  catchMark,
  chosen,
  cobalt,
  facts,
  heading,
  ink,
  mapPlaces,
  measured,
  panel,
  phone,
  phoneMap,
  screen,
  searchBar,
  sheet,
  switchRow,
  waterRow,
} from './phone';
import { fishing } from './pois';
import { angler, canoe, fish, landscape, lights } from './scenery';
import { contourGround } from './scenes';
import { type Drawing, type Drawings, circle, clipped, group, path, rect, text } from './svg';
import { wind } from './weather';

const size = 720;

/** A phone before a round of the brand's colour, with what matters beside it. */
const feature = (color: string, content: string, ...beside: string[]): Drawing => ({
  width: size,
  height: size,
  body:
    circle(360, 360, 330, color) +
    clipped(rect(0, 0, size, 690, '#000000'), phone(206, 60, 308, content)) +
    beside.join(''),
});

const paddle = '#bfe3f2';
const cast = '#c9e6da';

const gauge = { color: '#0583a8', glyph: glyphs.gauge };
const access = fishing.accessPoint!;

const explore = (look: keyof typeof looks = 'topographic') =>
  phoneMap(look) +
  mapPlaces(['accessPoint', 'campsite', 'flowStation', 'boatRamp', 'hazard']) +
  searchBar('Search rivers and lakes');

const conditions =
  heading('My Waters', 'Updated 5 minutes ago') +
  waterRow(150, 'Alder River', '420 cfs', '54 °F', 'good') +
  waterRow(262, 'Upper Fork', '1,280 cfs', '49 °F', 'high') +
  waterRow(374, 'Mill Creek', '35 cfs', '61 °F', 'low') +
  waterRow(486, 'Stone River', '610 cfs', '56 °F', 'good') +
  waterRow(598, 'Otter Lake', 'Calm', '63 °F', 'good');

const forecast =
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
  rect(24, 590, 342, 160, '#ffffff', { rx: 24, opacity: 0.2 });

const layersScreen =
  heading('Map layers') +
  switchRow(140, 'Rivers', sign('waves'), '#1f7fc4', true) +
  switchRow(226, 'Public land', sign('pine-tree'), '#068f56', true) +
  switchRow(312, 'Lake depth', glyphs.lake, '#125f78', false) +
  switchRow(398, 'Wind', sign('weather-windy'), '#5a6472', true) +
  switchRow(484, 'Rapids', glyphs.rapids, '#d9860a', true) +
  switchRow(570, 'Campsites', sign('tent'), '#004c47', false) +
  switchRow(656, 'Wildfires', sign('fire'), '#d6401a', false);

const filters =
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

const journal =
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

const fields = (colors: string[]) =>
  phoneMap('satellite', { under: parcels(screen.width, screen.height, colors, '#ffffff') });

/** A block of land seen at a slant, with its layers below. */
const block = (): Drawing => {
  const slanted = (y: number, ...content: string[]) =>
    group({ transform: `translate(360 ${y}) scale(1 0.56) rotate(45) translate(-210 -210)` }, ...content);
  const side = (color: string, y: number, depth: number) =>
    path(`M63 ${y}L360 ${y + 166}L657 ${y}v${depth}L360 ${y + 166 + depth}L63 ${y + depth}z`, color);
  return {
    width: size,
    height: size,
    body:
      circle(360, 360, 330, paddle) +
      side('#6b4a2f', 372, 84) +
      side('#a9804f', 372, 46) +
      side('#5f9a4a', 372, 14) +
      slanted(372, mapScene(420, 420, looks.topographic, { seed: 6, hill: 170, river: 26 })) +
      pinAt(access, 300, 330, 130) +
      pinAt(fishing.campsite!, 470, 384, 130) +
      pinAt(gauge, 396, 470, 130),
  };
};

const landing = (look: keyof typeof looks): Drawing => ({
  width: 560,
  height: 900,
  body: phone(
    70,
    30,
    420,
    explore(look) +
      chosen(access) +
      sheet(
        'Alder River',
        'River  ·  42 miles',
        facts(668, [
          [sign('waves'), '420 cfs', 'Flow'],
          [sign('thermometer'), '54 °F', 'Water'],
          [sign('weather-windy'), '6 mph', 'Wind'],
        ]),
      ),
  ),
});

/** Light through water, behind the landing screens. */
const bubbles = (colors: string[], lines: string): Drawing => ({
  width: 540,
  height: 1170,
  body:
    contourGround(540, 1170, colors, lines, 31, 380) +
    [
      [90, 980, 46],
      [160, 860, 22],
      [430, 1040, 70],
      [480, 880, 28],
      [60, 700, 16],
      [390, 760, 14],
      [470, 620, 36],
      [120, 520, 30],
      [300, 930, 12],
      [250, 1090, 26],
      [420, 420, 12],
    ]
      .map(
        ([x, y, r]) =>
          circle(x!, y!, r!, '#ffffff', {
            fillOpacity: 0.07,
            stroke: '#ffffff',
            strokeOpacity: 0.28,
            strokeWidth: 2,
          }) + circle(x! - r! * 0.35, y! - r! * 0.38, r! * 0.16, '#ffffff', { opacity: 0.5 }),
      )
      .join(''),
});

const partners = ['Trout Unlimited', 'American Rivers', 'CalTrout', 'Costa', 'Guidesly', 'Garmin'];

export const onboarding: Drawings = {
  'onboarding/3d.png': block(),
  'onboarding/black-swirl-texture.jpg': {
    width: 720,
    height: 1280,
    body: contourGround(720, 1280, ['#0b0d12', '#14171f'], '#2b303c', 37, 330),
  },
  'onboarding/conditions.png': feature(
    paddle,
    conditions,
    bubble(12, 250, sign('waves'), '420 cfs', 'In range', '#1f9d4d'),
  ),
  'onboarding/customize-your-maps.png': feature(
    paddle,
    layersScreen,
    bubble(440, 150, sign('layers'), 'Layers', 'As you like'),
  ),
  'onboarding/distances.png': feature(
    paddle,
    explore() + measured('6.8 mi'),
    bubble(14, 470, sign('clock-outline'), '2 h 15', 'On the water'),
  ),
  'onboarding/filter.png': feature(paddle, filters, bubble(452, 420, sign('filter'), '48 waters', 'Match')),
  'onboarding/garmin.png': feature(
    paddle,
    phoneMap('topographic', { river: 0, lake: false }) +
      group({ transform: 'translate(-20 150) scale(1.8 2)' }, depths(bigLake, 122, 116)) +
      searchBar('Otter Lake'),
    bubble(440, 390, sign('arrow-expand-down'), '45 ft', 'Depth', '#125f78'),
  ),
  'onboarding/go-fish.png': {
    width: size,
    height: size,
    body:
      clipped(
        circle(360, 360, 330, '#000000'),
        landscape(size, size, { light: lights.dawn, seed: 5, shore: 0.6 }),
        angler(250, 600, 2.8, '#241c44'),
      ) + fish(500, 610, 1.5, '#7d8c4d', -16),
  },
  'onboarding/journal.png': feature(
    cast,
    journal,
    bubble(440, 130, glyphs.fish, '18.4 in', 'Your best', '#e2570f'),
  ),
  'onboarding/land.png': feature(
    cast,
    fields([publicGreen, publicGreen, privateRed]) + searchBar('Public land'),
    bubble(12, 430, sign('pine-tree'), 'Public', 'State forest', '#068f56'),
  ),
  'onboarding/maps.png': feature(
    paddle,
    explore('satellite'),
    bubble(440, 440, sign('satellite-variant'), 'Satellite', 'Topo, dark'),
  ),
  'onboarding/measure.png': feature(
    cast,
    explore('satellite') + measured('3.2 mi'),
    bubble(450, 180, sign('ruler'), '3.2 mi', 'To the bridge'),
  ),
  'onboarding/nationwide-fishing-access.png': feature(
    cast,
    phoneMap('topographic') +
      mapPlaces(
        [
          'accessPoint',
          'fishingAccess',
          'boatRamp',
          'accessPoint',
          'fishingAccess',
          'parking',
          'accessPoint',
        ],
        60,
      ) +
      searchBar('Fishing access'),
    bubble(12, 200, sign('hook'), 'Access', 'Near you', '#068f56'),
  ),
  'onboarding/private-public-property.png': feature(
    cast,
    fields([privateRed, publicGreen]) + sheet('Private land', 'Ask before you cross'),
    bubble(12, 180, sign('pine-tree'), 'Public', 'Go ahead', '#068f56'),
    bubble(452, 330, sign('lock'), 'Private', 'Ask first', '#c3320b'),
  ),
  'onboarding/quillmere-landing-page-screenshot.png': landing('satellite'),
  'onboarding/quillmere-splash-bubbles.jpg': bubbles(['#122320', '#04443f', '#2f7d6b'], '#1d5f56'),
  'onboarding/quillmere-trusted-partners.png': {
    width: 760,
    height: 500,
    body:
      text('Trusted by', 380, 40, 34, '#ffffff', { textAnchor: 'middle', fontWeight: 500 }) +
      partners
        .map((name, index) => {
          const [x, y] = [10 + (index % 2) * 380, 90 + Math.floor(index / 2) * 134];
          return (
            rect(x, y, 360, 112, '#ffffff', { rx: 26, opacity: 0.94 }) +
            text(name, x + 180, y + 56, 34, '#122320', { textAnchor: 'middle', fontWeight: 700 })
          );
        })
        .join(''),
  },
  'onboarding/realtime-conditions.png': feature(
    cast,
    explore() +
      chosen(gauge) +
      sheet(
        'Alder River gauge',
        'Updated 5 minutes ago',
        facts(668, [
          [sign('waves'), '420 cfs', 'Flow'],
          [sign('thermometer'), '54 °F', 'Water'],
          [sign('arrow-up-down'), '3.1 ft', 'Level'],
        ]),
      ),
    bubble(440, 250, sign('waves'), '420 cfs', 'Rising', '#0583a8'),
  ),
  'onboarding/splash-qm.jpg': {
    width: 720,
    height: 1280,
    body:
      landscape(720, 1280, { light: lights.dawn, seed: 45, shore: 0.62, sunAt: 0.7 }) +
      angler(240, 1060, 3, '#1f1a3d'),
  },
  'onboarding/splash-td.jpg': {
    width: 720,
    height: 1280,
    body:
      landscape(720, 1280, { light: lights.day, seed: 46, shore: 0.6, sunAt: 0.7 }) +
      canoe(360, 1000, 4, { hull: '#c3320b', people: '#10343a', paddle: '#f3d9a4' }),
  },
  'onboarding/spots.png': feature(
    cast,
    phoneMap('satellite') +
      chosen({ color: '#eb450b', glyph: sign('star') }, 0.3) +
      chosen(catchMark, 0.72) +
      searchBar('My spots'),
    bubble(12, 440, sign('star'), 'Saved', 'Only you see it', '#eb450b'),
  ),
  'onboarding/tandrel-landing-page-screenshot.png': landing('topographic'),
  'onboarding/tandrel-splash-bubbles.png': bubbles(['#0f0f33', '#123c7a', '#0a8fb0'], '#1f5f95'),
  'onboarding/weather.png': feature(
    paddle,
    forecast,
    bubble(12, 160, sign('weather-rainy'), '4 PM', 'Light rain', '#2b78b8'),
  ),
  'onboarding/wind.png': feature(
    paddle,
    phoneMap('dark') + wind(screen.width, screen.height, '#ffffff', 3) + searchBar('Wind'),
    bubble(450, 400, sign('weather-windy'), '12 mph', 'From the west', '#1c5a86'),
  ),
};

/** A water becomes a favourite: the heart grows, fills and beats once. */
export const favorites = Array.from({ length: 14 }, (_, frame): Drawing => {
  const share = Math.min(1, Math.max(0, (frame - 3) / 4));
  const beat = 1 + Math.sin(Math.min(1, Math.max(0, (frame - 5) / 5)) * Math.PI) * 0.35;
  const heart = sign(share > 0 ? 'heart' : 'heart-outline');
  return {
    width: 420,
    height: 300,
    body:
      rect(0, 0, 420, 300, paddle) +
      panel(30, 84, 360, 132) +
      circle(86, 150, 32, cobalt) +
      place(sign('kayaking'), 86, 150, 42, '#ffffff') +
      text('Alder River', 134, 134, 25, ink) +
      text(share === 1 ? 'In your favorites' : '42 miles', 134, 168, 17, '#7b7b91', { fontWeight: 500 }) +
      place(heart, 346, 150, 46 * beat, share > 0 ? '#e0341f' : '#7b7b91'),
  };
});
