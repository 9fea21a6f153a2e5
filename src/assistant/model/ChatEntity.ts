import type { BodyOfWaterQuery, FetchPoiByUuidQuery } from '@libs/data-access/generated/graphql';

interface Named {
  uuid: string;
  name: string;
  color: string;
}

/** A water, route or place that an answer names. */
export type ChatEntity =
  | (Named & {
      type: 'water' | 'route';
      waterType: string;
      rawData: NonNullable<BodyOfWaterQuery['bodyOfWater']>;
    })
  | (Named & {
      type: 'poi';
      poiTypeId?: string | null;
      subtype?: string | null;
      rawData: NonNullable<FetchPoiByUuidQuery['point']>;
    });

/** By uuid, and by name in lower case. */
export type EntitiesMap = ReadonlyMap<string, ChatEntity>;

export const WATER_COLOR = '#7ee5e7';
export const PLACE_COLOR = '#063446';

/** Nothing for a kind of route without a colour of its own. */
export const routeColor = (waterType: string) => {
  if (waterType.includes('WHITEWATER')) return '#FFB800';
  if (waterType === 'RIVER_ROUTE') return '#9CFF55';
  if (waterType === 'LAKE_ROUTE') return '#00E0FF';
  return waterType.includes('OCEAN') ? '#F1BDFF' : undefined;
};

/** Of several with one name, the first keeps it. */
export const mapOfEntities = (entities: readonly ChatEntity[]): EntitiesMap => {
  const map = new Map(entities.map((entity) => [entity.uuid, entity]));
  for (const entity of entities)
    if (!map.has(entity.name.toLowerCase())) map.set(entity.name.toLowerCase(), entity);
  return map;
};
