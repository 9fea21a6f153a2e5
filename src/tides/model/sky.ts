import { moonPhaseGlyphs } from '@libs/common/format/weather';
import { getTimes } from 'suncalc';

import { DAY, HOUR } from './stationTime';

export interface MoonDay {
  /** "2025-01-07". */
  date: string;
  phase: string;
  moonrise?: string | null;
  moonset?: string | null;
}

/** From one new moon to the next, on average. */
const SYNODIC_MONTH = 2_551_442_876.8992;
/** 29 January 2025, 11:36 UTC. */
const NEW_MOON = 1_738_150_560_000;

const lunations = (date: Date) => (date.getTime() - NEW_MOON) / SYNODIC_MONTH;

/** 0 at new moon, 1 at full moon. */
export const getIlluminationFraction = (date: Date) => (1 - Math.cos(2 * Math.PI * lunations(date))) / 2;

/** Always later than the date. */
export const getNextFullMoon = (date: Date) => {
  const fullMoon = (month: number) => new Date(NEW_MOON + (month + 0.5) * SYNODIC_MONTH);
  const month = Math.floor(lunations(date));
  return fullMoon(month) > date ? fullMoon(month) : fullMoon(month + 1);
};

export const moonGlyphOf = (phase: string | undefined) =>
  Object.entries(moonPhaseGlyphs).find(([name]) => name === phase)?.[1] ?? 'moon-new';

/** With a day more at either end, so that the first and the last night are whole. Polar days and nights are left out. */
export const getSunEventsInRange = (start: number, end: number, latitude: number, longitude: number) => {
  const firstNoon = (Math.floor(start / DAY) - 1) * DAY + (12 - longitude / 15) * HOUR;
  return Array.from({ length: Math.ceil((end - start) / DAY) + 3 }).flatMap((_, day) => {
    const { sunrise, sunset } = getTimes(new Date(firstNoon + day * DAY), latitude, longitude);
    return sunrise && sunset ? { sunrise: sunrise.getTime(), sunset: sunset.getTime() } : [];
  });
};
