// A trip has a day (`tripDate`), and a start and an end that are either moments or days without a time.
import { type DateField, formatDateAs } from '@libs/common/format/dates';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

const DAY = 'yyyy-MM-dd';
const DIGITS = /^\d+$/;
/** How the server answers for a day without a time. */
const UTC_MIDNIGHT = /^(\d{4})-(\d\d)-(\d\d)T00:00:00(\.000)?Z$/;
const SECOND_AFTER = /T00:00:01(\.000)?Z$/;

/** A start or end that has a time. Five in the afternoon in Los Angeles must not read as the next day. */
export const toTimeText = (moment: Date) => moment.toISOString().replace('T00:00:00.', 'T00:00:01.');

export const parseISOLocal = (text: string) => {
  const [, year, month, day] = UTC_MIDNIGHT.exec(text) ?? [];
  if (year) return new Date(Number(year), Number(month) - 1, Number(day));
  // The second that `toTimeText` adds would cost a duration a whole minute.
  return parseISO(text.replace(SECOND_AFTER, 'T00:00:00Z'));
};

/** Digits are the day's midnight in UTC. */
export const parseTripDate = (value: DateField) => {
  if (value instanceof Date) return value;
  const text = String(value);
  if (!DIGITS.test(text)) return parseISO(text);
  const utc = new Date(Number(text));
  return new Date(utc.getUTCFullYear(), utc.getUTCMonth(), utc.getUTCDate());
};

/** A route's times are always moments. */
export const parseRouteTimestamp = (value: DateField) => {
  if (value == null) return null;
  let moment;
  if (typeof value !== 'string') moment = new Date(value);
  else if (DIGITS.test(value)) moment = new Date(Number(value));
  else moment = parseISO(/^\d{4}-\d\d-\d\d$/.test(value) ? `${value}T00:00:00Z` : value);
  return isValid(moment) ? moment : null;
};

/** A route's start or end, as a trip holds it. */
export const routeTimeText = (value: DateField) => {
  const moment = parseRouteTimestamp(value);
  return moment && toTimeText(moment);
};

/** Today for what can't be read. */
export const tripDateToIso = (value: DateField) =>
  formatDateAs(parseTripDate(value), DAY) || format(new Date(), DAY);

const formatAs = (text: string, pattern: string) => formatDateAs(parseISOLocal(text), pattern);

export const stripTimeFromISO = (text: string) => formatAs(text, DAY) || null;
export const formatTimeFromISO = (text: string) => formatAs(text, 'h:mm a');
export const formatDateTimeFromISO = (text: string) => formatAs(text, 'EEE, MMM d, h:mm a');
export const formatDateFromISO = (text: string) => formatAs(text, 'MMM d, yyyy');
export const formatDateTimeForTracking = (text: string) => formatAs(text, 'yyyy-MM-dd h:mm a') || undefined;

/** One end of a trip beside the other: on the same day, its time is enough. */
export const formatJournalDateTime = (text: string, other: string | null | undefined, hasTime: boolean) => {
  if (!hasTime) return formatDateFromISO(text);
  return other && isSameDay(parseISOLocal(text), parseISOLocal(other))
    ? formatTimeFromISO(text)
    : formatDateTimeFromISO(text);
};

/** "2h 5m" or "45m"; empty for an end before the start. */
export const formatDuration = (start: string, end: string) => {
  const minutes = differenceInMinutes(parseISOLocal(end), parseISOLocal(start));
  if (Number.isNaN(minutes) || minutes < 0) return '';
  return minutes < 60 ? `${minutes}m` : `${Math.floor(minutes / 60)}h ${minutes % 60}m`;
};

/** Equal times count. */
export const isEndAfterStart = (start: string, end: string) => parseISOLocal(end) >= parseISOLocal(start);

/** That day at that text's time, or else at the present one; local, without an offset. */
export const applyDateToTime = (day: Date, timeText?: string | null) => {
  const given = parseISOLocal(timeText ?? '');
  const base = isValid(given) ? given : new Date();
  if (isValid(day)) base.setFullYear(day.getFullYear(), day.getMonth(), day.getDate());
  return format(base, "yyyy-MM-dd'T'HH:mm:ss");
};
