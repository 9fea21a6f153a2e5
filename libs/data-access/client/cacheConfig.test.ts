import { InMemoryCache } from '@apollo/client';

import { FETCH_WATER_FLOW_SITES } from '../operations/flowSites';
import { BodyOfWaterFlowSitesHistoricalDocument } from '../operations/historicalConditions';
import { GET_PUBLIC_PROFILE } from '../operations/profiles';
import { WEATHER_FORECASTS } from '../operations/weather';
import { typed } from '../updaters/types';
import { cacheConfig } from './cacheConfig';

const gauge = (amount: number, qualifiers: string[]) => ({
  __typename: 'FlowData',
  id: '7',
  ...Object.fromEntries(['siteId', 'noaaId', 'geometry', 'name', 'type'].map((field) => [field, null])),
  flow: { __typename: 'Flow', amount, unit: 'cfs', lastUpdated: null, qualifiers },
  temperature: null,
  gageHeight: null,
});

test("a gauge's readings of a day in the past leave its latest ones alone", () => {
  const cache = new InMemoryCache(cacheConfig);
  const latest = { query: FETCH_WATER_FLOW_SITES, variables: { bodyOfWaterId: '2' } };
  cache.writeQuery({ ...latest, data: { bodyOfWaterFlowSites: [gauge(0, ['Ice'])] } as never });
  cache.writeQuery({
    query: BodyOfWaterFlowSitesHistoricalDocument,
    variables: { bodyOfWaterId: '2', date: '2025-06-01', latitude: '45', longitude: '-111' },
    data: { bodyOfWaterFlowSitesHistorical: [gauge(900, [])] } as never,
  });
  expect(cache.readQuery(latest)?.bodyOfWaterFlowSites).toMatchObject([
    { flow: { amount: 0, qualifiers: ['Ice'] } },
  ]);
});

test('a comment and a route of the same number stay two activities, whatever the server calls their type', () => {
  const cache = new InMemoryCache(cacheConfig);
  const activity = (type: string) =>
    typed('ProfileActivity', { type, activityId: '5', title: null, subtitle: null, date: null });
  const recentActivity = [activity('comment'), activity('route')];
  const profile = { query: GET_PUBLIC_PROFILE, variables: { uuid: 'u1' } };
  cache.writeQuery({ ...profile, data: { publicProfile: { uuid: 'u1', recentActivity } } as never });
  expect(cache.readQuery({ ...profile, returnPartialData: true })?.publicProfile?.recentActivity).toEqual(
    recentActivity,
  );
});

test('a second tap on the same meadow finds the forecast of the first', () => {
  const cache = new InMemoryCache(cacheConfig);
  const at = (latitude: number) => ({
    query: WEATHER_FORECASTS,
    variables: { coordinates: { latitude, longitude: -111.6912 } },
  });
  const data = { twentyFourHourWeatherForecast: [], tenDayWeatherForecast: [] };
  cache.writeQuery({ ...at(45.4012), data });
  expect(cache.readQuery(at(45.4039))).toEqual(data);
  expect(cache.readQuery(at(45.42))).toBeNull();
});
