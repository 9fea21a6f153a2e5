import { endsInLabel, hasEnded, ordinal, progressPercent, splitChallenges } from './challenges';
import { byDistance, eventTypeLabel, formatEventDate, splitEvents } from './events';
import { groupInitials } from './groups';
import { formatPostAge } from './posts';
import { numericId } from './values';

const HOUR = 3_600_000;
const now = Date.now();
const digits = (hours: number) => String(now + hours * HOUR);
const iso = (hours: number) => new Date(now + hours * HOUR).toISOString();

test('events are upcoming until they end, and past ones count only for who went', () => {
  const event = (name: string, startTime: string, endTime: string | null, myRsvpStatus = 'going') => ({
    name,
    startTime,
    endTime,
    myRsvpStatus,
  });
  const { upcoming, attended } = splitEvents([
    event('running', iso(-1), digits(24)),
    event('soon', digits(2), null),
    event('unreadable', 'someday', null),
    event('missed', iso(-5), null, 'interested'),
    event('yesterday', iso(-24), null),
  ]);
  expect(upcoming.map(({ name }) => name)).toEqual(['soon', 'running']);
  expect(attended.map(({ name }) => name)).toEqual(['yesterday', 'unreadable']);
});

test('events sort by distance, in either form of their position, and those without one stay last', () => {
  const events = [
    { name: 'broken', coordinates: '{' },
    { name: 'far', coordinates: { coordinates: [-110, 45] } },
    { name: 'nowhere', coordinates: null },
    { name: 'near', coordinates: JSON.stringify({ coordinates: [-111.1, 45] }) },
  ];
  expect(byDistance(events, [-111, 45]).map(({ name }) => name)).toEqual([
    'near',
    'far',
    'broken',
    'nowhere',
  ]);
});

test('challenges are told apart by dates in digits or text; one without dates is completed but never "ended"', () => {
  const active = { startDate: digits(-1), endDate: iso(1) };
  const coming = { startDate: iso(5), endDate: digits(9) };
  const over = { startDate: iso(-9), endDate: digits(-1) };
  const undated = { startDate: '', endDate: 'soon' };
  expect(splitChallenges([undated, coming, over, active])).toEqual({
    active: [active],
    coming: [coming],
    completed: [over, undated],
  });
  expect([over, undated].map((challenge) => hasEnded(challenge))).toEqual([true, false]);
});

test.each([
  [[1, 2, 3, 4, 11, 13, 21, 100, 112].map(ordinal).join(' '), '1st 2nd 3rd 4th 11th 13th 21st 100th 112th'],
  [endsInLabel(iso(26)), 'Ends in 2 days'],
  [endsInLabel(digits(3)), 'Ends in 1 day'],
  [progressPercent({ goal: 50, myProgress: { uuid: '', currentValue: '62.46', completedAt: null } }), 100],
  [formatEventDate(new Date(2025, 5, 14, 9, 30).toISOString()), 'Saturday, Jun 14 @ 9:30am'],
  [eventTypeLabel('kayak_polo'), 'Kayak Polo'],
  [groupInitials('Big  River'), 'B'],
  [groupInitials('upper Snake River'), 'US'],
  [formatPostAge(digits(-47)), '1d'],
  [numericId('3f2a'), undefined],
])('%s is worded right', (shown, expected) => expect(shown).toBe(expected));
