import {
  applyDateToTime,
  formatDateTimeFromISO,
  formatDuration,
  formatJournalDateTime,
  parseRouteTimestamp,
  stripTimeFromISO,
  toTimeText,
  tripDateToIso,
} from './tripDates';

afterEach(() => vi.unstubAllEnvs());

describe.each([
  ['America/Los_Angeles', 'Sat, Jun 1, 5:00 PM'],
  ['Pacific/Auckland', 'Sun, Jun 2, 12:00 PM'],
])('in %s', (zone, atUtcMidnight) => {
  beforeEach(() => void vi.stubEnv('TZ', zone));

  test('a day stays the same day, however it arrives', () => {
    for (const day of ['2024-06-01', '2024-06-01T00:00:00Z', '2024-06-01T00:00:00.000Z'])
      expect(stripTimeFromISO(day)).toBe('2024-06-01');
    for (const day of ['2024-06-01', String(Date.UTC(2024, 5, 1, 2)), String(Date.UTC(2024, 5, 1, 23, 59))])
      expect(tripDateToIso(day)).toBe('2024-06-01');
  });

  test('a moment at midnight in UTC keeps its time, its day and its distance to others', () => {
    const start = toTimeText(new Date(Date.UTC(2024, 5, 2)));
    expect(start).toBe('2024-06-02T00:00:01.000Z');
    expect(formatDateTimeFromISO(start)).toBe(atUtcMidnight);
    expect(formatDuration(start, '2024-06-02T01:00:00.000Z')).toBe('1h 0m');
  });

  test("a route's times are moments", () => {
    for (const time of ['1717200000000', 1717200000000, '2024-06-01', '2024-06-01T02:00:00+02:00'])
      expect(parseRouteTimestamp(time)?.getTime()).toBe(1717200000000);
    for (const time of ['', 'soon', null]) expect(parseRouteTimestamp(time)).toBeNull();
  });

  test('an end is shown as briefly as the other end allows', () => {
    const time = '2024-06-01T15:05:00';
    expect(formatJournalDateTime(time, '2024-06-01T23:00:00', true)).toBe('3:05 PM');
    expect(formatJournalDateTime(time, 'soon', true)).toBe('Sat, Jun 1, 3:05 PM');
    expect(formatJournalDateTime(time, time, false)).toBe('Jun 1, 2024');
    expect(applyDateToTime(new Date(2024, 2, 5), time)).toBe('2024-03-05T15:05:00');
  });
});

test.each([
  ['10:00:30', '10:45:00', '44m'],
  ['10:00:00', '12:05:00', '2h 5m'],
  ['10:00:30', '10:00:00', '0m'],
  ['10:01:00', '10:00:00', ''],
])('from %s to %s is "%s"', (start, end, duration) => {
  expect(formatDuration(`2024-06-01T${start}`, `2024-06-01T${end}`)).toBe(duration);
});
