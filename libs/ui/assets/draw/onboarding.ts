import { glyphs, place, sign } from './glyphs';
import { pinAt } from './layers';
import { bigLake, depths, privateRed, publicGreen } from './maps';
import { looks, mapScene } from './mapScene';
import {
  bubble,
  catchMark,
  chosen,
  cobalt,
  facts,
  ink,
  mapPlaces,
  measured,
  panel,
  phone,
  phoneMap,
  screen,
  searchBar,
  sheet,
} from './phone';
import { explore, conditions, forecast, layersScreen, filters, journal, fields } from './phoneScreens';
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

const gauge = fishing.flowStation!;
const access = fishing.accessPoint!;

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
