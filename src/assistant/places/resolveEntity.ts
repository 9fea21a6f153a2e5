import type { ApolloClient } from '@apollo/client';
import { FETCH_POI_BY_UUID } from '@libs/data-access/operations/places';
import { FETCH_WATER } from '@libs/data-access/operations/waters';

import { type ChatEntity, PLACE_COLOR, routeColor, WATER_COLOR } from '@/assistant/model/ChatEntity';

const nothing = () => undefined;

/** An answer doesn't say what kind of thing a uuid is: it is tried as a water, then as a place. Never fails. */
export const resolveEntity = async (client: ApolloClient, uuid: string): Promise<ChatEntity | undefined> => {
  const request = { variables: { uuid }, fetchPolicy: 'cache-first' } as const;
  const water = (await client.query({ query: FETCH_WATER, ...request }).catch(nothing))?.data?.bodyOfWater;
  if (water?.name) {
    const waterType = water.waterType ?? '';
    const isRoute = waterType.includes('ROUTE');
    const color = (isRoute && routeColor(waterType)) || WATER_COLOR;
    return { uuid, name: water.name, type: isRoute ? 'route' : 'water', waterType, color, rawData: water };
  }
  const point = (await client.query({ query: FETCH_POI_BY_UUID, ...request }).catch(nothing))?.data?.point;
  if (!point?.name) return undefined;
  const { id: poiTypeId, name: subtype } = point.pointOfInterestType ?? {};
  return { uuid, name: point.name, type: 'poi', poiTypeId, subtype, color: PLACE_COLOR, rawData: point };
};
