import type { TidePrediction, TideStationPredictions } from './predictions';
import { parseStationTime } from './stationTime';

export interface TideExtreme {
  time: Date;
  /** As the prediction has it. */
  localTime: string;
  /** In feet. */
  value: number;
}

type TidePoint = TideExtreme & Pick<TidePrediction, 'type'>;

export interface TideSummary {
  /** None outside the series. */
  currentLevel?: number;
  nextHigh?: TideExtreme;
  nextLow?: TideExtreme;
}

export type TideDirection = 'rising' | 'falling' | undefined;

/** Without those whose level or time can't be read. */
export const pointsOf = ({ predictions, timezonecorr }: TideStationPredictions): TidePoint[] =>
  predictions
    .map(({ t, v, type }) => ({
      time: parseStationTime(t, timezonecorr),
      localTime: t,
      value: Number.parseFloat(v),
      type,
    }))
    .filter(({ time, value }) => Number.isFinite(value) && Number.isFinite(time.getTime()));

const evenly = (share: number) => share;
/** Between a high and a low the water is slowest at both ends. */
const asHalfWave = (share: number) => (1 - Math.cos(Math.PI * share)) / 2;

const levelAt = (points: readonly TidePoint[], ms: number, ease: (share: number) => number) => {
  const next = points.findIndex(({ time }) => time.getTime() > ms);
  const [from, to] = [points[next - 1], points[next]];
  if (!from || !to) return undefined;
  const share = (ms - from.time.getTime()) / (to.time.getTime() - from.time.getTime());
  return from.value + (to.value - from.value) * ease(share);
};

/** Along straight lines; beyond the series, its first or last level. */
export const interpolateTide = (points: readonly TidePoint[], ms: number) => {
  const [first] = points;
  if (!first) return 0;
  return levelAt(points, ms, evenly) ?? (ms < first.time.getTime() ? first : points.at(-1)!).value;
};

/** A turn counts as coming until the sample after it has passed. An equal step counts as falling. */
const comingTurns = (points: readonly TidePoint[], now: Date) =>
  points.flatMap((point, index): TidePoint[] => {
    const [before, after] = [points[index - 1], points[index + 1]];
    if (!before || !after || after.time <= now) return [];
    const wasRising = point.value > before.value;
    return wasRising === after.value > point.value ? [] : [{ ...point, type: wasRising ? 'H' : 'L' }];
  });

export const computeTideSummary = (station: TideStationPredictions, now = new Date()): TideSummary => {
  const points = pointsOf(station);
  const isHilo = station.interval === 'hilo';
  const coming = isHilo ? points.filter(({ time }) => time > now) : comingTurns(points, now);
  return {
    currentLevel: levelAt(points, now.getTime(), isHilo ? asHalfWave : evenly),
    nextHigh: coming.find(({ type }) => type === 'H'),
    nextLow: coming.find(({ type }) => type === 'L'),
  };
};

export const computeDirection = ({ nextHigh, nextLow }: TideSummary): TideDirection => {
  if (nextHigh && (!nextLow || nextHigh.time < nextLow.time)) return 'rising';
  return nextLow ? 'falling' : undefined;
};
