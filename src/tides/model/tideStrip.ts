import { clamp } from '@libs/common/format/numbers';
import { linearScale, valueScale } from '@libs/ui/charts';

import type { TideStationPredictions } from './predictions';
import { getSunEventsInRange, type MoonDay } from './sky';
import { DAY, MINUTE, parseDateString, stationDate } from './stationTime';
import { interpolateTide, pointsOf } from './tideSummary';

export const MOON_ROW_HEIGHT = 52;
export const PLOT_HEIGHT = 124;
/** Both from the top of the plot. */
export const CURVE_TOP = 8;
export const BASELINE = 118;

const DAYS_IN_VIEW = 1.5;
/** How near a finger must come to an event to name it. */
const REACH = 8 * MINUTE;

export interface TideForecast {
  station: TideStationPredictions;
  moonPhaseDays: readonly MoonDay[];
  beginDate: string;
  endDate: string;
}

interface ScrubEvent {
  time: number;
  type?: 'H' | 'L';
  event?: 'sunrise' | 'sunset' | 'moonrise' | 'moonset' | 'now';
  moonPhase?: string;
}

export type ScrubPoint = ScrubEvent & { value: number };

/** Where everything lies on the one wide strip of a forecast. Its days are the station's, as the predictions are. */
export const layOutStrip = (
  { station, moonPhaseDays, beginDate, endDate }: TideForecast,
  viewWidth: number,
) => {
  const { timezonecorr, coordinates } = station;
  const points = pointsOf(station);
  const [first = new Date(), last = first] = [points[0]?.time, points.at(-1)?.time];
  const midnightOf = (date: string, otherwise: Date) =>
    parseDateString(date || stationDate(otherwise.getTime(), timezonecorr), timezonecorr);
  const start = midnightOf(beginDate, first);
  const totalDays = Math.max(1, Math.round((midnightOf(endDate, last) - start) / DAY) + 1);
  const end = start + totalDays * DAY;
  const dayWidth = viewWidth / DAYS_IN_VIEW;
  const width = totalDays * dayWidth;
  const x = linearScale([start, end], [0, width]);
  const y = valueScale(
    points.map(({ value }) => value),
    [BASELINE, CURVE_TOP],
    { padding: 0.15 },
  );
  const isInside = ({ time }: ScrubEvent) => time >= start && time <= end;

  const sun = getSunEventsInRange(start, end, coordinates[1], coordinates[0]);
  const band = (from: number, to: number, isNight: boolean) => ({
    left: clamp(x(from), 0, width),
    right: clamp(x(to), 0, width),
    isNight,
  });
  const moon = moonPhaseDays
    .flatMap((day) =>
      (['moonrise', 'moonset'] as const).map((event): ScrubEvent => ({
        time: Date.parse(day[event] ?? ''),
        event,
        moonPhase: day.phase,
      })),
    )
    .filter(isInside);
  const turns = points.filter(({ type }) => type);
  const events: ScrubEvent[] = [
    ...turns.map(({ time, type }) => ({ time: time.getTime(), type })),
    ...sun
      .flatMap((day) => (['sunrise', 'sunset'] as const).map((event) => ({ time: day[event], event })))
      .filter(isInside),
    ...moon,
  ];
  return {
    start,
    end,
    timezonecorr,
    viewWidth,
    dayWidth,
    width,
    /** As far as the view can move. */
    lastOffset: Math.max(0, width - viewWidth),
    x,
    y,
    points,
    moon,
    events,
    extremes: station.interval === 'hilo' ? turns : [],
    days: Array.from({ length: totalDays }, (_, day) => ({
      date: stationDate(start + day * DAY, timezonecorr),
      x: day * dayWidth,
    })),
    bands: sun
      .flatMap(({ sunrise, sunset }, day) => [
        band(sunrise, sunset, false),
        band(sunset, sun[day + 1]?.sunrise ?? sunset, true),
      ])
      .filter(({ left, right }) => right > left),
  };
};

export type TideStrip = ReturnType<typeof layOutStrip>;

/** None for an old file. */
export const nowPosition = ({ start, end, x }: TideStrip, now: number) =>
  now >= start && now < end ? x(now) : undefined;

/** What a finger on the strip reads: its own minute and level, and the event that is nearest within reach. */
export const scrubAt = (strip: TideStrip, position: number, now: number): ScrubPoint => {
  const time = Math.round(clamp(strip.x.invert(position), strip.start, strip.end) / MINUTE) * MINUTE;
  const distance = (event: ScrubEvent) => Math.abs(event.time - time);
  const present: ScrubEvent[] = nowPosition(strip, now) === undefined ? [] : [{ time: now, event: 'now' }];
  const [nearest] = [...strip.events, ...present]
    .filter((event) => distance(event) < REACH)
    .toSorted((one, other) => distance(one) - distance(other) || one.time - other.time);
  return { ...nearest, time, value: interpolateTide(strip.points, time) };
};
