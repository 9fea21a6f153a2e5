import type { Position } from 'geojson';

import type { Coordinates, InputMaybe, Resolvers } from '../../generated/resolvers';
import { byDistance, position } from '../data/distance';
import { waterById, waters } from '../data/waters';
import { dailyForecast, hourlyForecast, moonDays, weatherAt } from '../data/weather';

/** Without a position there is nothing to forecast. */
const at = <T>(coordinates: InputMaybe<Coordinates> | undefined, forecast: (place: Position) => T[]) =>
  coordinates?.latitude == null || coordinates.longitude == null
    ? []
    : forecast([coordinates.longitude, coordinates.latitude]);

const points = ['N', 'NE', 'E', 'SE', 'S', 'SW', 'W', 'NW'];

const days = (place: Position) =>
  dailyForecast(place).map(({ time, values }, i) => ({
    date: new Date(time).toUTCString(),
    currentTemp: i ? values.temperature : weatherAt(Date.now(), place).temperature,
    high: values.temperatureMax,
    low: values.temperatureMin,
    phrase: values.phrase,
    icon: values.icon,
    precipitationProbability: values.precipitationProbability,
    wind: {
      direction: points[Math.round(values.windDirection / 45) % 8],
      speed: values.windSpeed,
      unit: 'mph',
    },
  }));

export const weather: Resolvers = {
  Query: {
    twentyFourHourWeatherForecast: (_, { coordinates }) => at(coordinates, hourlyForecast),
    tenDayWeatherForecast: (_, { coordinates }) => at(coordinates, dailyForecast),
    moonPhaseForecast: (_, { latitude, longitude }) => ({ days: moonDays([longitude, latitude]) }),
    weather(_, { latitude, longitude }) {
      const place = position(longitude, latitude);
      const river = byDistance(waters.all(), ({ shape }) => shape, place)[0]?.item;
      return { ...days(place)[0], riverId: river?.id, riverName: river?.name };
    },
    getWeather(_, { bodyOfWaterId }) {
      const water = waterById(bodyOfWaterId);
      return water ? days(water.centerOfWater.coordinates) : [];
    },
  },
};
