import { useQuery } from '@apollo/client/react';
import { WEATHER_FORECASTS } from '@libs/data-access/operations/weather';
import { useIsOnline } from '@libs/platform/network/useIsOnline';

/** What stands where there is no forecast: in a section of its own, and as the value of a row. */
const gaps = {
  loading: { note: 'Loading conditions...', brief: 'Loading...' },
  offline: { note: "You're offline. The weather will show once you're connected again.", brief: 'No signal' },
  failed: { note: 'Unable to load forecast', brief: 'Unavailable' },
  empty: { note: 'No forecast available', brief: 'Unavailable' },
};

/** The hours and days to come at a position. What was known of it before shows at once. */
export const useForecast = ([longitude, latitude]: readonly number[] = []) => {
  const isOnline = useIsOnline();
  const { data, loading, error } = useQuery(WEATHER_FORECASTS, {
    variables: { coordinates: { latitude: latitude!, longitude: longitude! } },
    skip: latitude === undefined,
    fetchPolicy: 'cache-and-network',
  });
  // Without a signal the request waits for one.
  const waiting = isOnline ? gaps.loading : gaps.offline;
  const answered = error ? gaps.failed : gaps.empty;
  return {
    hours: data?.twentyFourHourWeatherForecast?.filter((hour) => !!hour),
    days: data?.tenDayWeatherForecast?.filter((day) => !!day),
    whyNone: loading && !data ? waiting : answered,
  };
};
