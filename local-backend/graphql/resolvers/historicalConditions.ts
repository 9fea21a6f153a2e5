import type { Resolvers } from '../../generated/resolvers';
import { instant } from '../data/dates';
import { byDistance, position } from '../data/distance';
import { gaugesAlong, hasReadings, readings } from '../data/gauges';
import { historicalWeather } from '../data/historicalConditions';

export const historicalConditions: Resolvers = {
  Query: {
    historicalWeather: (_, { latitude, longitude, date }) =>
      historicalWeather(date, position(longitude, latitude)),
    // Nearest first. Around gauge 2 of the Madison, the first one has no flow.
    bodyOfWaterFlowSitesHistorical: (_, { bodyOfWaterId, date, latitude, longitude }) =>
      byDistance(
        gaugesAlong(bodyOfWaterId).filter(hasReadings),
        ({ point }) => point,
        position(longitude, latitude),
      ).map(({ item }) => readings(item, instant(date, Date.now()))),
  },
};
