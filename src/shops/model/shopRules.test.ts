import { buildEmbedSnippet } from './buildEmbedSnippet';
import { formatFlowCfs, formatRelativeDate, formatReportDate, formatWaterTempF } from './formats';
import { isValidEmail } from './isValidEmail';
import { nearestFlowSite, parseNumeric, readWaterTempF, summarizeWeather } from './liveConditions';
import { conditionsInput, formOf } from './reportForm';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

test('conditions are shown as whole numbers, and zero is a value', () => {
  expect([null, 0, 12.5, 1199.6].map(formatFlowCfs)).toEqual(['—', '0 cfs', '13 cfs', '1,200 cfs']);
  expect([Number.NaN, -0.4, 51.5].map(formatWaterTempF)).toEqual(['—', '0°F', '52°F']);
  expect(['12.3', null].map(readWaterTempF)).toEqual([54, null]);
  expect(summarizeWeather({ weatherCode: 1101, temperature: 63.5 })).toBe('Partly cloudy 64°F');
  expect(summarizeWeather({ temperature: 63.5 })).toBeNull();
});

test('a report tells its age for 30 days, then its date', () => {
  const ago = (time: number) => formatRelativeDate(String(Date.now() - time));
  expect([-DAY, MINUTE, 61 * MINUTE, 29.9 * DAY].map(ago)).toEqual([
    'just now',
    '1 minute ago',
    '1 hour ago',
    '29 days ago',
  ]);
  expect(ago(30 * DAY)).toBe(formatReportDate(Date.now() - 30 * DAY));
  expect([0, '', 'soon'].map(formatRelativeDate)).toEqual(['', '', '']);
});

test.each([
  ['1,200', 'en-US', 1200],
  [' 1,200.5 cfs', 'en-US', 1200.5],
  ['12.5cfs', 'en-US', 12.5],
  ['0', 'en-US', 0],
  ['high', 'en-US', null],
  ['1.200,5', 'de-DE', 1200.5],
  ['1.200', 'de-DE', 1.2],
  ['1 200', 'fr-FR', 1200],
])('"%s" typed in %s is %s', (typed, locale, number) => {
  expect(parseNumeric(typed, locale)).toBe(number);
});

test('the nearest gauge with a readable position counts, or else the first', () => {
  const at = (longitude: number) => ({ geometry: JSON.stringify({ coordinates: [longitude, 45] }) });
  const sites = [{ geometry: 'POINT(' }, at(-113), at(-111), at(-111)];
  expect(nearestFlowSite(sites, [-110, 45])).toBe(sites[2]);
  expect(nearestFlowSite(sites)).toBe(sites[0]);
  expect(nearestFlowSite([], [-110, 45])).toBeUndefined();
});

test('live values are sent only from a source that the author chose, and never over their own', () => {
  const live = { flowCfs: 812.4, waterTempF: 54, weatherSummary: null };
  const form = {
    ...formOf(),
    overrides: { flowCfs: null, waterTempF: 0, weatherSummary: null },
    crowdingLevel: 4,
  };
  const sent = { waterTempFOverride: 0, weatherSummaryOverride: null, crowding: 'HEAVY' };
  expect(conditionsInput(form, live)).toEqual({ ...sent, flowCfsOverride: null });
  expect(conditionsInput({ ...form, flowStationId: '7' }, live)).toEqual({ ...sent, flowCfsOverride: 812.4 });
});

test('an address has one at sign, no space, and a dot in its domain', () => {
  expect([' a@b..c ', 'a@b', 'a b@c.d', 'a@@b.c', '@b.c'].filter(isValidEmail)).toEqual([' a@b..c ']);
});

test("a slug can't break out of the snippet", () => {
  expect(buildEmbedSnippet('a"><b')).toMatch(
    /^<iframe src="[^"]+\/shop\/a%22%3E%3Cb\/embed" width="100%" height="700" frameborder="0"><\/iframe>$/,
  );
});
