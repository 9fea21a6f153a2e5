import type { ApolloClient } from '@apollo/client';
import { fetchClosestWater, fetchPastFlowSites, fetchPastWeather } from '@libs/data-access/pastConditions';
import { captureException } from '@libs/platform/services/crashReports';

import type { JournalConditions } from './JournalConditions';

export interface LookUpPoint {
  latitude: number;
  longitude: number;
  knownBodyOfWaterId?: string;
  knownBodyOfWaterName?: string | null;
}

const text = (value: string | number | null | undefined) =>
  value == null || value === '' ? null : String(value);

const goOnWithout = (extra: Record<string, string>) => (error: unknown) =>
  void captureException(error, { extra });

/** Null when there is neither weather nor a reading. Only the weather's failure is its own. */
export const fetchConditionsAtPoint = async (
  client: ApolloClient,
  point: LookUpPoint,
  sampleDay: string,
  tripDate: string,
): Promise<JournalConditions | null> => {
  const [water, weather] = await Promise.all([
    point.knownBodyOfWaterId
      ? { id: point.knownBodyOfWaterId, name: point.knownBodyOfWaterName }
      : fetchClosestWater(client, point).catch(
          goOnWithout({ message: 'useJournalConditions closestBodyOfWater lookup failed' }),
        ),
    fetchPastWeather(client, point, sampleDay),
  ]);
  const sites = water?.id
    ? await fetchPastFlowSites(client, water.id, point, tripDate).catch(
        goOnWithout({
          message: 'useJournalConditions flow lookup failed',
          bodyOfWaterId: water.id,
          date: tripDate,
        }),
      )
    : undefined;
  const site = sites?.find(({ flow }) => text(flow?.amount)) ?? sites?.[0];
  const found = {
    closestWaterbodyId: text(water?.id),
    closestWaterbodyName: text(water?.name),
    flowAmount: text(site?.flow?.amount),
    flowUnit: text(site?.flow?.unit),
    airTemp: text(weather?.currentTemp),
    weatherPhrase: text(weather?.phrase),
    weatherIcon: text(weather?.icon),
    windSpeed: text(weather?.wind?.speed),
    windDirection: text(weather?.wind?.direction),
    cloudCover: text(weather?.cloudCover),
    gageHeight: text(site?.gageHeight?.amount),
    waterTemp: text(site?.temperature?.amount),
    waterTempUnit: text(site?.temperature?.unit),
    flowSiteId: text(site?.siteId),
  };
  return weather || found.flowAmount || found.waterTemp || found.gageHeight ? found : null;
};
