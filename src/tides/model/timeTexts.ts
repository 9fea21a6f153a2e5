import { type DateField, formatDateAs } from '@libs/common/format/dates';

import { MINUTE } from './stationTime';

export const NO_VALUE = '—';

/** "in 45m", "in 3h 25m", "in 1d 1h". */
export const formatDuration = (target: Date, now: Date) => {
  const ahead = target.getTime() - now.getTime();
  if (ahead <= 0) return 'now';
  const minutes = Math.round(ahead / MINUTE);
  const hours = Math.floor(minutes / 60);
  if (hours === 0) return `in ${minutes}m`;
  if (hours < 24) return `in ${hours}h${minutes % 60 ? ` ${minutes % 60}m` : ''}`;
  return `in ${Math.floor(hours / 24)}d${hours % 24 ? ` ${hours % 24}h` : ''}`;
};

/** "7:42 PM", by the phone's clock. */
export const formatClockTime = (value: DateField) => formatDateAs(value, 'h:mm a') || NO_VALUE;

/** "Feb 12", by the phone's calendar. */
export const formatFullDate = (date: Date) => formatDateAs(date, 'MMM d');

/** "2025-02-03" to "2/3". */
export const formatMonthDay = (text: string) => {
  const [, month, day] = text.split('-').map(Number);
  return `${month || '?'}/${day || '?'}`;
};

/** "2025-01-07 15:45" to "3:45" and "pm": the station's clock as it is written. */
export const parseLocalTimeString = (text: string) => {
  const [, clock = '0'] = text.split(' ');
  const [hour = 0, minute = 0] = clock.split(':').map((piece) => Number.parseInt(piece, 10));
  return { time: `${hour % 12 || 12}:${String(minute).padStart(2, '0')}`, suffix: hour >= 12 ? 'pm' : 'am' };
};
