import { type Glyph, glyphs, place, sign } from './glyphs';
import { bubble, cobalt, ink, panel, trendLine, waterRow } from './phone';
import { photoCard } from './phoneScreens';
import { fish } from './scenery';
import { type Drawing, type Drawings, circle, clipped, gradient, group, line, rect, text } from './svg';

const width = 900;
const height = 640;
const green = '#1f9d4d';
const quiet = '#7b7b91';
const middle = { textAnchor: 'middle' };

const slide = (...parts: string[]): Drawing => ({ width, height, body: parts.join('') });

/** A card in the middle of the slide, 560 wide. */
const card = (title: string, ...content: string[]) =>
  panel(170, 50, 560, 540, '#ffffff', 40) +
  text(title, 210, 104, 32, ink, { fontWeight: 700 }) +
  content.join('');

/** Rows of the dashboard, larger than on a phone. */
const rows = (...content: string[]) => group({ transform: 'translate(128 -40) scale(1.65)' }, ...content);

const calendar = () =>
  Array.from({ length: 28 }, (_, day) => {
    const [x, y] = [238 + (day % 7) * 71, 214 + Math.floor(day / 7) * 88];
    const caught = [2, 5, 11, 12, 17, 20, 25].includes(day);
    return (
      circle(x, y, 30, caught ? cobalt : '#eef1f8') +
      (caught ? place(glyphs.fish, x, y, 38, '#ffffff') : text(String(day + 1), x, y, 20, quiet, middle))
    );
  }).join('') +
  ['M', 'T', 'W', 'T', 'F', 'S', 'S']
    .map((day, index) => text(day, 238 + index * 71, 160, 20, quiet, middle))
    .join('');

const bars = (values: number[], names: string[], best: number) =>
  values
    .map((value, index) => {
      const x = 214 + index * 69;
      return (
        rect(x, 510 - value * 330, 48, value * 330, index === best ? green : '#c5d3ee', { rx: 14 }) +
        text(names[index]!, x + 24, 544, 18, quiet, { ...middle, fontWeight: 500 })
      );
    })
    .join('');

/** As wide as the page of the photo programme shows it. */
const water = (...content: string[]): Drawing => {
  const depth = gradient(['#a9dcd8', '#3f98a3', '#0f5566']);
  return {
    width: 960,
    height: 540,
    body:
      depth.definition +
      rect(0, 0, 960, 540, depth.fill) +
      [70, 190, 320, 450]
        .map((y) => line(`M-30 ${y}q55-26 110 0${'t110 0'.repeat(8)}`, '#ffffff', 4, { opacity: 0.22 }))
        .join('') +
      content.join(''),
  };
};

const frame = (x: number, y: number, across: number, down: number, color = '#ffffff') => {
  const [right, bottom] = [x + across, y + down];
  return line(
    `M${x} ${y + 46}V${y}h46M${right - 46} ${y}h46v46M${right} ${bottom - 46}v46h-46M${x + 46} ${bottom}h-46v-46`,
    color,
    9,
  );
};

const step = (glyph: Glyph, color: string) =>
  circle(872, 86, 50, '#ffffff') + place(glyph, 872, 86, 64, color);

/** Where the spots of one fish lie. */
const spots = [
  [360, 205],
  [428, 177],
  [492, 217],
  [510, 305],
  [454, 357],
  [380, 339],
] as const;

export const slides: Drawings = {
  'slides/empty_journal_1_find-your-next-fish.png': slide(
    photoCard(200, 110, 500, 420),
    bubble(24, 60, sign('thermometer'), '54 °F', 'Water'),
    bubble(640, 150, sign('waves'), '420 cfs', 'Flow', '#0583a8'),
    bubble(30, 450, sign('weather-windy'), '6 mph', 'Wind', '#5a6472'),
    bubble(600, 486, sign('moon-waning-crescent'), 'Crescent', 'Moon', '#4a3a9a'),
  ),
  'slides/empty_journal_2_castwise.png': slide(
    photoCard(120, 60, 660, 480),
    line('M158 500h584M158 480v40M742 480v40', '#ffffff', 7),
    frame(158, 236, 584, 220),
    bubble(60, 30, sign('ruler'), '18.4 in', 'Length'),
    bubble(620, 90, sign('scale'), '2.1 lb', 'Weight', '#0583a8'),
    bubble(296, 532, glyphs.fish, 'Rainbow trout', 'Species', green),
  ),
  'slides/empty_journal_3_spot-patterns.png': slide(
    card(
      'Catches by time of day',
      bars([0.42, 0.95, 0.7, 0.3, 0.22, 0.5, 0.78], ['5 AM', '7', '9', '12', '3 PM', '6', '8'], 1),
    ),
    bubble(566, 150, sign('clock-outline'), '7 AM', 'Your best hour', green),
  ),
  'slides/empty_myWaters_1_dashboard.png': slide(
    rows(
      waterRow(52, 'Alder River', '420 cfs', '54 °F', 'good'),
      waterRow(164, 'Upper Fork', '1,280 cfs', '49 °F', 'high'),
      waterRow(276, 'Mill Creek', '35 cfs', '61 °F', 'low'),
    ),
  ),
  'slides/empty_myWaters_2_current-conditions.png': slide(
    ...(
      [
        ['Go', 'Alder River', green, 'check-bold'],
        ['Too high', 'Upper Fork', '#d93a2b', 'arrow-up-bold'],
        ['Too low', 'Mill Creek', '#1f55d6', 'arrow-down-bold'],
      ] as const
    ).map(([state, name, color, glyph], index) => {
      const x = 30 + index * 290;
      return (
        panel(x, 110, 260, 400, '#ffffff', 36) +
        circle(x + 130, 250, 84, color) +
        place(sign(glyph), x + 130, 250, 100, '#ffffff') +
        text(state, x + 130, 392, 40, color, { ...middle, fontWeight: 700 }) +
        text(name, x + 130, 446, 25, quiet, { ...middle, fontWeight: 500 })
      );
    }),
  ),
  'slides/emtpy_myWaters_3_customize-your-dashboard.png': slide(
    panel(150, 60, 600, 96, '#ffffff', 48),
    place(sign('magnify'), 208, 108, 50, quiet),
    text('Alder', 250, 108, 34, ink),
    rect(346, 84, 4, 48, cobalt),
    ...['Alder River', 'Alder Lake', 'Alder Creek'].map((name, index) => {
      const y = 192 + index * 132;
      const added = index === 0;
      return (
        panel(150, y, 600, 112) +
        circle(212, y + 56, 36, added ? cobalt : '#eef1f8') +
        place(index === 1 ? glyphs.lake : sign('waves'), 212, y + 56, 44, added ? '#ffffff' : cobalt) +
        text(name, 272, y + 56, 32, ink) +
        circle(690, y + 56, 30, added ? green : cobalt) +
        place(sign(added ? 'check-bold' : 'plus-thick'), 690, y + 56, 36, '#ffffff')
      );
    }),
  ),
  'slides/journal_1_track-your-days.png': slide(
    card('June', calendar()),
    bubble(590, 470, glyphs.fish, '7 days', 'On the water', '#e2570f'),
  ),
  'slides/journal_2_learn-from-the-past.png': slide(
    card(
      'Flow and catches',
      ...[200, 290, 380, 470].map((y) => line(`M210 ${y}h480`, '#e3e6ee', 3)),
      trendLine(214, 190, 472, 300, [0.9, 0.82, 0.66, 0.7, 0.5, 0.42, 0.46, 0.3], cobalt),
      trendLine(214, 190, 472, 300, [0.08, 0.2, 0.36, 0.3, 0.66, 0.84, 0.72, 0.5], '#e2570f'),
      circle(551, 238, 14, '#ffffff', { stroke: '#e2570f', strokeWidth: 7 }),
      text('May', 214, 540, 20, quiet, { fontWeight: 500 }),
      text('September', 690, 540, 20, quiet, { textAnchor: 'end', fontWeight: 500 }),
    ),
    bubble(30, 210, sign('waves'), '400 cfs', 'Fish bite best', '#0583a8'),
  ),
  'slides/journal_3_log-often-fish-smarter.png': slide(
    card(
      'This season',
      ...(
        [
          ['24', 'Catches', glyphs.fish, '#e2570f'],
          ['9', 'Waters', sign('waves'), '#0583a8'],
          ['5', 'Species', sign('star'), green],
          ['18.4 in', 'Longest', sign('ruler'), cobalt],
        ] as const
      ).map(([value, name, glyph, color], index) => {
        const [x, y] = [204 + (index % 2) * 252, 150 + Math.floor(index / 2) * 208];
        return (
          rect(x, y, 240, 194, '#eef1f8', { rx: 30 }) +
          place(glyph, x + 48, y + 50, 54, color) +
          text(value, x + 26, y + 112, 42, ink, { fontWeight: 700 }) +
          text(name, x + 26, y + 156, 23, quiet, { fontWeight: 500 })
        );
      }),
    ),
  ),
  'slides/gillmark-slide-1.jpg': water(
    fish(440, 290, 3.2, '#8a8a45'),
    frame(80, 130, 720, 320),
    step(sign('camera'), cobalt),
  ),
  'slides/gillmark-slide-2.jpg': water(
    fish(790, 295, 6.4, '#8a8a45'),
    circle(430, 285, 150, 'none', { stroke: '#ffffff', strokeWidth: 10 }),
    line(`M${spots.map((spot) => spot.join(' ')).join('L')}z`, '#ffffff', 4, { opacity: 0.8 }),
    ...spots.map(([x, y]) => circle(x, y, 13, '#1c2410', { stroke: '#ffffff', strokeWidth: 4 })),
    step(sign('magnify'), cobalt),
  ),
  'slides/gillmark-slide-3.jpg': water(
    ...[260, 700].map((x) =>
      clipped(
        rect(x - 205, 180, 410, 230, '#000000', { rx: 34 }),
        rect(x - 205, 180, 410, 230, '#dff1ee'),
        fish(x, 295, 1.8, '#8a8a45'),
      ),
    ),
    circle(480, 295, 42, green, { stroke: '#ffffff', strokeWidth: 8 }),
    place(sign('equal'), 480, 295, 56, '#ffffff'),
    step(sign('check-bold'), green),
  ),
};
