import { useQuery } from '@apollo/client/react';
import { WEATHER_FORECASTS } from '@libs/data-access/operations/weather';

/** The hours and days to come at a position. What was known of it before shows at once. */
export const useForecast = ([longitude = 0, latitude = 0]: readonly number[] = []) => {
  const { data, loading, error } = useQuery(WEATHER_FORECASTS, {
    variables: { coordinates: { latitude, longitude } },
    fetchPolicy: 'cache-and-network',
  });
  return {
    hours: data?.twentyFourHourWeatherForecast?.filter((hour) => !!hour),
    days: data?.tenDayWeatherForecast?.filter((day) => !!day),
    isLoading: loading && !data,
    hasFailed: !!error && !data,
  };
};
