import { positionOfPoint } from '@libs/common/geo/readGeometry';
import type { MyWatersDataQuery } from '@libs/data-access/generated/graphql';

export type FollowedFlowStation = NonNullable<MyWatersDataQuery['followedFlowStations'][number]>;
export type FollowedCondition = NonNullable<MyWatersDataQuery['followedConditions'][number]>;
/** What a user follows: a gauge, or the weather at a point. */
export type MyWatersItem = FollowedFlowStation | FollowedCondition;

export interface WaterGroup {
  /** Empty for those without one. */
  waterName: string;
  items: MyWatersItem[];
}

export const isConditionPoint = (item: MyWatersItem): item is FollowedCondition =>
  'coordinates' in item && !!item.coordinates;

export const positionOfCondition = ({ coordinates }: FollowedCondition) =>
  positionOfPoint(coordinates) ?? undefined;

export const keyOfItem = (item: MyWatersItem) => (isConditionPoint(item) ? item.uuid : item.flowSiteId);

/** Weather points first: that decides between equal places in the order. */
export const itemsOf = (data: MyWatersDataQuery | undefined): MyWatersItem[] =>
  [...(data?.followedConditions ?? []), ...(data?.followedFlowStations ?? [])].filter((item) => !!item);

export const findStation = (data: MyWatersDataQuery | undefined, id: unknown) =>
  data?.followedFlowStations.find((station) => String(station?.flowSiteId) === String(id)) ?? undefined;

export const pointsOf = (data: MyWatersDataQuery | undefined) => itemsOf(data).filter(isConditionPoint);

export const titleOfItem = (item: MyWatersItem) =>
  isConditionPoint(item)
    ? item.name || 'Weather Point'
    : item.stationName || item.flowSite?.name || 'Flow Station';
