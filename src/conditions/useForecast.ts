import { useQuery } from '@apollo/client/react';
import { WEATHER_FORECASTS } from '@libs/data-access/operations/weather';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { useEffect } from 'react';

import { forecastFor, isOver } from './forecastHours';
import { useNow } from './useNow';

/** What stands where there is no forecast: in a section of its own, and as the value of a row. */
const gaps = {
  loading: { note: 'Loading conditions...', brief: 'Loading...' },
  offline: { note: "You're offline. The weather will show once you're connected again.", brief: 'No signal' },
  failed: { note: 'Unable to load forecast', brief: 'Unavailable' },
  empty: { note: 'No forecast available', brief: 'Unavailable' },
};

/** The hours and days to come at a position. What was known of it before shows at once, unless that is over. */
export const useForecast = ([longitude, latitude]: readonly number[] = []) => {
  const isOnline = useIsOnline();
  const { data, loading, error, refetch } = useQuery(WEATHER_FORECASTS, {
    variables: { coordinates: { latitude: latitude!, longitude: longitude! } },
    skip: latitude === undefined,
    fetchPolicy: 'cache-and-network',
  });
  const now = useNow().getTime();
  const known = data?.twentyFourHourWeatherForecast?.filter((hour) => !!hour);
  const hours = forecastFor(now, known);
  const isOld = !!known?.length && !hours;
  useEffect(() => {
    if (isOld) void refetch();
  }, [isOld, refetch]);
  // Without a signal the request waits for one.
  const waiting = isOnline ? gaps.loading : gaps.offline;
  const answered = error ? gaps.failed : gaps.empty;
  return {
    hours,
    days: data?.tenDayWeatherForecast?.filter((day) => !!day).filter((day) => !isOver(day, now)),
    loading,
    whyNone: loading ? waiting : answered,
  };
};
