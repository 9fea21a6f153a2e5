import type { ApolloClient } from '@apollo/client';
import { fetchClosestWater, fetchPastFlowSites, fetchPastWeather } from '@libs/data-access/pastConditions';
import { captureException } from '@libs/platform/services/crashReports';

import type { FoundConditions } from './JournalConditions';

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

/** Only the weather's failure is its own. What else fails is missing in the answer, so that a trip loses nothing by it. */
export const fetchConditionsAtPoint = async (
  client: ApolloClient,
  point: LookUpPoint,
  sampleDay: string,
  tripDate: string,
): Promise<FoundConditions> => {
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
    : water === null
      ? []
      : undefined;
  const site = sites?.find(({ flow }) => text(flow?.amount)) ?? sites?.[0];
  return {
    airTemp: text(weather?.currentTemp),
    weatherPhrase: text(weather?.phrase),
    weatherIcon: text(weather?.icon),
    windSpeed: text(weather?.wind?.speed),
    windDirection: text(weather?.wind?.direction),
    cloudCover: text(weather?.cloudCover),
    ...(water !== undefined && {
      closestWaterbodyId: text(water?.id),
      closestWaterbodyName: text(water?.name),
    }),
    ...(sites && {
      flowAmount: text(site?.flow?.amount),
      flowUnit: text(site?.flow?.unit),
      gageHeight: text(site?.gageHeight?.amount),
      waterTemp: text(site?.temperature?.amount),
      waterTempUnit: text(site?.temperature?.unit),
      flowSiteId: text(site?.siteId),
    }),
  };
};
