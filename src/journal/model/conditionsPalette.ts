// The classes that catches are sorted into. A class has the same colour on every chart, bar and list.
import { palette } from '@libs/ui/theme/palette';

/** From `start` up to `end`, in local hours. The night runs over midnight. */
export const TIME_RANGES = {
  earlyMorning: { label: 'Morning', sublabel: '4am to 10am', start: 4, end: 10, color: '#FFB932' },
  midDay: { label: 'Midday', sublabel: '10am to 4pm', start: 10, end: 16, color: '#9FDBC5' },
  evening: { label: 'Evening', sublabel: '4pm to 10pm', start: 16, end: 22, color: '#8A9AC5' },
  night: { label: 'Night', sublabel: '10pm to 4am', start: 22, end: 4, color: '#2E1065' },
};
/**
 * Taken from the table itself, so a range added there widens the type as well.
 */
export type TimeRangeKey = keyof typeof TIME_RANGES;

/**
 * The trim matters for the lists in backticks: their leading and trailing line breaks would
 * otherwise become empty entries and move every colour one place along.
 */
const colors = (list: string) => list.trim().split(/\s+/);

/**
 * The index is the hour. There are 25 entries: the last, for hour 24, repeats the colour of hour
 * 0, so the scale closes where it began.
 */
export const COLORS_BY_TIME_OF_DAY_1HR = colors(`
  #2E1065 #4C285E #724755 #99674C #BD8343 #E3A339
  #F9C864 #EAC153 #DAC66C #C8CC86 #C7D9B1 #A7D8B9
  #9DD5C5 #99CAC5 #ADCBCE #92B3C5 #8FA8C5 #8B9DC5
  #7E88B9 #6F71A8 #6E70A8 #5F5998 #4E4086 #3F2976
  #2E1065
`);

/**
 * One colour for every two hours, so index 3 stands for 6am. Indexes 3, 6, 9 and 0 hold the same
 * colours as the morning, midday, evening and night in TIME_RANGES, and should change along with
 * them.
 */
export const COLORS_BY_TIME_OF_DAY_2HR = colors(`
  #2E1065 #91614D #D1943E #FFB932 #D1C979 #B0D5AB
  #9FDBC5 #94B9C5 #8CA1C5 #8A9AC5 #554A8D #351B6D
`);

/**
 * The remainder carries the night over midnight: from 22 it takes hours 22, 23, 0, 1, 2 and 3. The
 * length is fixed at six and `end` is not read, so a range of another length would get too many or
 * too few colours. The index stays between 0 and 23, which is why the `!` holds.
 */
const sixHoursFrom = ({ start }: { start: number }) =>
  Array.from({ length: 6 }, (_, hour) => COLORS_BY_TIME_OF_DAY_1HR[(start + hour) % 24]!);

/**
 * Needs the same keys as TIME_RANGES, because the drill-down looks up both with one range key.
 */
export const COLORS_BY_TIME_OF_DAY_SECTIONED = {
  earlyMorning: sixHoursFrom(TIME_RANGES.earlyMorning),
  midDay: sixHoursFrom(TIME_RANGES.midDay),
  evening: sixHoursFrom(TIME_RANGES.evening),
  night: sixHoursFrom(TIME_RANGES.night),
};

export const AIR_PRESSURE_GRADIENT = colors(
  '#dc2828 #e40044 #e6005f #e3007b #d90096 #c920b1 #b23ac8 #944edc #6a5eea #1b6af3',
);

export const AIR_PRESSURE_RANGES = {
  'rapidly-rising': { label: 'Rapidly Rising', color: '#00FF88' },
  rising: { label: 'Rising', color: '#0CDB84' },
  steady: { label: 'Steady', color: '#16695B' },
  falling: { label: 'Falling', color: '#FA6923' },
  'rapidly-falling': { label: 'Rapidly Falling', color: '#FF3B00' },
};
export type PressureTrendKey = keyof typeof AIR_PRESSURE_RANGES;

/**
 * Derived, so that a trend's colour is set in one place. The cast restores the keys, which
 * `Object.fromEntries` widens to plain strings.
 */
export const TREND_COLORS = Object.fromEntries(
  Object.entries(AIR_PRESSURE_RANGES).map(([key, { color }]) => [key, color]),
) as Record<PressureTrendKey, string>;

export const CLOUD_COVER_GRADIENT = colors(
  '#FACC15 #c9da4c #a5e07d #96e0a8 #9FDBC5 #88cecc #7ebed0 #80adcf #8A9AC5',
);

/**
 * The three colours are the first, fourth and last entries of CLOUD_COVER_GRADIENT, so a change to
 * one side needs the same change on the other.
 */
export const CLOUD_COVER_FORECASTS = {
  sunny: { label: 'Sunny', color: '#FACC15' },
  partlyCloudy: { label: 'Partly Cloudy', color: '#96e0a8' },
  overcast: { label: 'Overcast', color: '#8A9AC5' },
};
export type CloudCoverKey = keyof typeof CLOUD_COVER_FORECASTS;

/** With their places on the radar chart, clockwise from the top. */
export const MOON_PHASES = {
  firstQuarter: { label: 'First Quarter', direction: 'N', directionLablel: 'North' },
  waxingGibbous: { label: 'Waxing Gibbous', direction: 'NE', directionLablel: 'Northeast' },
  fullMoon: { label: 'Full Moon', direction: 'E', directionLablel: 'East' },
  waningGibbous: { label: 'Waning Gibbous', direction: 'SE', directionLablel: 'Southeast' },
  lastQuarter: { label: 'Last Quarter', direction: 'S', directionLablel: 'South' },
  waningCrescent: { label: 'Waning Crescent', direction: 'SW', directionLablel: 'Southwest' },
  newMoon: { label: 'New Moon', direction: 'W', directionLablel: 'West' },
  waxingCrescent: { label: 'Waxing Crescent', direction: 'NW', directionLablel: 'Northwest' },
} as const;

/** From 35 to 85 °F. */
export const WATER_TEMP_COLOR_STOPS = colors(
  '#963FC5 #4155A5 #22AFC3 #16DCD4 #42C162 #5CAE1F #C8C30C #FABC06 #F19A0D #ED6814 #9C1405',
).map((color, index) => ({ value: 35 + 5 * index, color }));

export const SPECIES_COLORS = colors(
  '#a3e635 #4d7c0f #1a2e05 #d9f99d #365314 #f7fee7 #65a30d #bef264 #ecfccb #3f6212 #84cc16',
);

/**
 * One colour per bar of the speed chart, which labels its bars in steps of two: the first of these
 * 15 stands for 0 and the last for 28. The order therefore carries meaning, and a colour put in
 * the middle would shift all the later ones.
 */
export const WIND_SPEED_COLORS = colors(`
  #4A90E2 #5BA0E8 #6BB0EE #7BC0F4 #8BD0FA #9BE0FF #9BE0E0 #8BD0D0
  #7BC0C0 #7BC07B #8BD08B #8BD08B #8BD08B #9BE09B #ABF0AB
`);

/** Dark and light in turn, so that neighbours stand apart. */
export const getWaterColors = () =>
  ([12, 1, 10, 3, 8, 5, 11, 2, 9, 4, 7, 6] as const).map((step) => palette.teal[step]);

/**
 * Uses each step from 1 to 11 once, out of sequence. Every call builds a new array, so a caller
 * may change its copy.
 */
export const getFlyTypeChartColors = () =>
  ([7, 9, 11, 4, 10, 1, 6, 3, 2, 8, 5] as const).map((step) => palette.brackish[step]);
