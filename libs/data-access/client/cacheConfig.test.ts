import { InMemoryCache } from '@apollo/client';

import { FETCH_WATER_FLOW_SITES } from '../operations/flowSites';
import { BodyOfWaterFlowSitesHistoricalDocument } from '../operations/historicalConditions';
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
