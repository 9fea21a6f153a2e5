export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

const numbersIn = (text: string, separator: string) => (text ? text.split(separator).map(Number) : []);

/** The instant at which a station's clock reads "2025-01-07 15:45", or the start of a day. */
export const parseStationTime = (t: string, timezonecorr: number) => {
  const [date = '', time = ''] = t.split(' ');
  const [year = 1970, month = 1, day = 1] = numbersIn(date, '-');
  const [hour = 0, minute = 0] = numbersIn(time, ':');
  return new Date(Date.UTC(year, month - 1, day, hour, minute) - timezonecorr * HOUR);
};

/** What the station's clock reads, wherever the phone is. */
export const formatStationTs = (ms: number, timezonecorr: number, options: Intl.DateTimeFormatOptions) =>
  new Date(ms + timezonecorr * HOUR).toLocaleString('en-US', { timeZone: 'UTC', ...options });

/** "Jan 7", by the station's calendar. */
export const formatStationDay = (ms: number, timezonecorr: number) =>
  formatStationTs(ms, timezonecorr, { month: 'short', day: 'numeric' });

/** "2025-01-07", by the station's calendar. */
export const stationDate = (ms: number, timezonecorr: number) =>
  new Date(ms + timezonecorr * HOUR).toISOString().slice(0, 10);

/** The station's midnight at the start of "20250107" or "2025-01-07". */
export const parseDateString = (text: string, timezonecorr: number) =>
  parseStationTime(
    text.replaceAll('-', '').replace(/^(\d{4})(\d\d)(\d\d).*/, '$1-$2-$3'),
    timezonecorr,
  ).getTime();
