// What trips, catches and observations ask about a place and a time. Each has its own rules for when to ask and
// what to take. A request rejects when it fails, and without a signal it waits for one.
import type { ApolloClient } from '@apollo/client';

import { FETCH_FLOW_DATA } from './operations/flowSites';
import {
  BodyOfWaterFlowSitesHistoricalDocument,
  HistoricalWeatherDocument,
} from './operations/historicalConditions';
import { FETCH_CLOSEST_WATER } from './operations/waterLists';

/** As a form or a geometry holds it: each request gets the type that it wants. */
export interface Place {
  latitude: number | string;
  longitude: number | string;
}

/** A moment, or a text as the server takes it, such as a day's "2024-06-01". */
type When = Date | string;

const asTexts = ({ latitude, longitude }: Place) => ({
  latitude: String(latitude),
  longitude: String(longitude),
});
const asText = (date: When) => (typeof date === 'string' ? date : date.toISOString());

/** Null where there is none. */
export const fetchClosestWater = async (client: ApolloClient, place: Place) => {
  const { data } = await client.query({ query: FETCH_CLOSEST_WATER, variables: asTexts(place) });
  return data?.closestBodyOfWater ?? null;
};

/** In °F and mph; null where there is none. Never from the cache: the day may not have been over. */
export const fetchPastWeather = async (client: ApolloClient, place: Place, date: When) => {
  const { data } = await client.query({
    query: HistoricalWeatherDocument,
    variables: { latitude: Number(place.latitude), longitude: Number(place.longitude), date: asText(date) },
    fetchPolicy: 'no-cache',
  });
  return data?.historicalWeather ?? null;
};

/** The gauges of a water, each with its readings of that time. They stay out of the cache, which holds today's. */
export const fetchPastFlowSites = async (
  client: ApolloClient,
  bodyOfWaterId: string | number,
  place: Place,
  date: When,
) => {
  const { data } = await client.query({
    query: BodyOfWaterFlowSitesHistoricalDocument,
    variables: { bodyOfWaterId: String(bodyOfWaterId), date: asText(date), ...asTexts(place) },
    fetchPolicy: 'no-cache',
  });
  return data?.bodyOfWaterFlowSitesHistorical ?? [];
};

/** One gauge's readings of that time, or its latest; null without any. */
export const fetchGaugeReadings = async (client: ApolloClient, id: string | number, date?: When) => {
  const { data } = await client.query({
    query: FETCH_FLOW_DATA,
    variables: { id, date: date && asText(date) },
    fetchPolicy: 'no-cache',
  });
  return data?.flowData ?? null;
};

export type PastWeather = NonNullable<Awaited<ReturnType<typeof fetchPastWeather>>>;
