import type { ApolloClient } from '@apollo/client';
import {
  fetchClosestWater,
  fetchPastFlowSites,
  fetchPastWeather,
  type Place,
} from '@libs/data-access/pastConditions';
import { captureException } from '@libs/platform/services/crashReports';

import type { FoundConditions } from './JournalConditions';

export interface LookUpPoint {
  latitude: number;
  longitude: number;
  knownBodyOfWaterId?: string;
  knownBodyOfWaterName?: string | null;
  /** Where the route began when the user linked that water, if it has moved since. */
  movedFrom?: Place;
}

const text = (value: string | number | null | undefined) =>
  value == null || value === '' ? null : String(value);

const goOnWithout = (extra: Record<string, string>) => (error: unknown) =>
  void captureException(error, { extra });

/** A water that is known stays until another one is the closest. */
const fetchWater = async (client: ApolloClient, point: LookUpPoint) => {
  const { knownBodyOfWaterId: id, knownBodyOfWaterName: name, movedFrom } = point;
  const closestTo = (place: Place) =>
    fetchClosestWater(client, place).catch(
      goOnWithout({ message: 'useJournalConditions closestBodyOfWater lookup failed' }),
    );
  if (!id) return closestTo(point);
  const [now, before] = movedFrom ? await Promise.all([point, movedFrom].map(closestTo)) : [];
  return now && before && now.id !== before.id ? now : { id, name };
};

/** Only the weather's failure is its own. What else fails is missing in the answer, so that a trip loses nothing by it. */
export const fetchConditionsAtPoint = async (
  client: ApolloClient,
  point: LookUpPoint,
  sampleDay: string,
  tripDate: string,
): Promise<FoundConditions> => {
  const [water, weather] = await Promise.all([
    fetchWater(client, point),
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
