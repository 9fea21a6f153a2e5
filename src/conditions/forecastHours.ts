import type { WeatherForecastsQuery } from '@libs/data-access/generated/graphql';

export type WeatherForecastHour = NonNullable<
  NonNullable<WeatherForecastsQuery['twentyFourHourWeatherForecast']>[number]
>;
export type Forecast = readonly WeatherForecastHour[] | null | undefined;

export const momentOf = ({ time }: Pick<WeatherForecastHour, 'time'>) => new Date(time).getTime();

const HOUR = 3_600_000;

/** Nothing when no hour is near enough to stand for now, as in a forecast that was stored days ago. */
export const forecastFor = (now: number, forecast: Forecast) =>
  forecast?.some((hour) => Math.abs(momentOf(hour) - now) <= 3 * HOUR) ? forecast : undefined;

/** A day of the forecast, wherever its time is counted from. */
export const isOver = (day: { time: string }, now: number) => momentOf(day) < now - 36 * HOUR;

/** The hour that stands for now, the nearest one, and those still to come. */
export const extractHourlyWeatherData = (
  forecast: Forecast,
  now = Date.now(),
): [current?: WeatherForecastHour, later?: WeatherForecastHour[]] => {
  if (!forecast?.length) return [];
  const hours = forecast.toSorted((a, b) => momentOf(a) - momentOf(b));
  const away = (hour: WeatherForecastHour) => Math.abs(momentOf(hour) - now);
  const current = hours.reduce((nearest, hour) => (away(hour) < away(nearest) ? hour : nearest));
  return [current, hours.filter((hour) => hour !== current && momentOf(hour) > now)];
};

/** The warmest and the coldest hour. */
export const getHourlyHighAndLow = (forecast: Forecast) => {
  const hours = forecast?.filter(({ values }) => Number.isFinite(values?.temperature)) ?? [];
  if (hours.length === 0) return null;
  const degrees = ({ values }: WeatherForecastHour) => values?.temperature ?? 0;
  return {
    high: hours.reduce((best, hour) => (degrees(hour) > degrees(best) ? hour : best)),
    low: hours.reduce((best, hour) => (degrees(hour) < degrees(best) ? hour : best)),
  };
};
