import { type Forecast, momentOf } from './forecastHours';

export const PRESSURE_TREND_LABELS = {
  'rapidly-rising': 'Rapidly Rising',
  rising: 'Rising',
  steady: 'Steady',
  falling: 'Falling',
  'rapidly-falling': 'Rapidly Falling',
} as const;

export type PressureTrend = keyof typeof PRESSURE_TREND_LABELS;

interface PressureHour {
  /** In seconds. */
  time_epoch: number;
  /** In inches of mercury. */
  pressure_in: number;
}

interface Reading {
  /** Oldest first, and at least one. */
  allHours: PressureHour[];
  /** The moment that the trend is about, in seconds. */
  photoUnixTime: number;
  hoursBeforeAfter?: number;
  trendWindowSize?: number;
  rapidlyRisingThreshold?: number;
  risingThreshold?: number;
  fallingThreshold?: number;
  rapidlyFallingThreshold?: number;
}

/** How the air pressure changes around a moment; fish notice. */
export const calculateAirPressureTrend = ({
  allHours,
  photoUnixTime,
  hoursBeforeAfter = 12,
  trendWindowSize = 1,
  rapidlyRisingThreshold = 0.09,
  risingThreshold = 0.06,
  fallingThreshold = -0.06,
  rapidlyFallingThreshold = -0.09,
}: Reading) => {
  const next = allHours.findIndex(({ time_epoch }) => time_epoch > photoUnixTime);
  const closestIndex = next < 0 ? allHours.length - 1 : Math.max(next - 1, 0);
  const around = (hours: number) =>
    allHours.slice(Math.max(closestIndex - hours, 0), closestIndex + hours + 1);

  const trendHours = around(trendWindowSize);
  const pressureDifference = trendHours.at(-1)!.pressure_in - trendHours[0]!.pressure_in;
  let trend: PressureTrend = 'steady';
  if (pressureDifference >= rapidlyRisingThreshold) trend = 'rapidly-rising';
  else if (pressureDifference >= risingThreshold) trend = 'rising';
  else if (pressureDifference <= rapidlyFallingThreshold) trend = 'rapidly-falling';
  else if (pressureDifference <= fallingThreshold) trend = 'falling';
  return { closestIndex, trendHours, relevantHours: around(hoursBeforeAfter), trend, pressureDifference };
};

/** Null when the forecast knows too little of the pressure. */
export const getPressureTrendFromForecast = (forecast: Forecast, reference = Date.now()) => {
  const allHours = (forecast ?? [])
    .map((hour) => ({
      time_epoch: Math.floor(momentOf(hour) / 1000),
      pressure_in: hour.values?.pressureSurfaceLevel ?? Number.NaN,
    }))
    .filter(({ pressure_in }) => Number.isFinite(pressure_in))
    .toSorted((a, b) => a.time_epoch - b.time_epoch);
  if (allHours.length < 2) return null;
  return calculateAirPressureTrend({ allHours, photoUnixTime: Math.floor(reference / 1000) }).trend;
};
