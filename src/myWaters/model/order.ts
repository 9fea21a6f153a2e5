import { dateMs } from '@libs/common/format/dates';

import { isConditionPoint, type MyWatersItem, type WaterGroup } from './items';

const hasOrder = ({ order }: MyWatersItem) => typeof order === 'number';

/** What the user has placed comes first, then the rest from the newest on. */
export const sortMyWatersFlowStations = (items: readonly MyWatersItem[] = []) => [
  ...items.filter(hasOrder).toSorted((a, b) => a.order! - b.order!),
  ...items.filter((item) => !hasOrder(item)).toSorted((a, b) => dateMs(b.createdOn) - dateMs(a.createdOn)),
];

/** A water stands where its first item does. */
export const groupByWater = (items: readonly MyWatersItem[]): WaterGroup[] => {
  const groups = new Map<string, MyWatersItem[]>();
  for (const item of sortMyWatersFlowStations(items)) {
    const name = item.waterName ?? '';
    groups.set(name, [...(groups.get(name) ?? []), item]);
  }
  return [...groups].map(([waterName, members]) => ({ waterName, items: members }));
};

export interface Move {
  from: number;
  to: number;
}

/** By one place, if there is one. */
export const stepIn = (list: readonly unknown[], from: number, step: -1 | 1): Move => {
  const to = from + step;
  return { from, to: to in list ? to : from };
};

const moved = <Item>(list: readonly Item[], { from, to }: Move) => {
  const result = [...list];
  result.splice(to, 0, ...result.splice(from, 1));
  return result;
};

/** Each water has so many numbers for its items. */
const BLOCK = 1000;

const numbered = (items: readonly MyWatersItem[], base: number) =>
  items.map((item, index) => ({ item, order: base + index }));

const toOrders = (places: ReturnType<typeof numbered>) => ({
  flowStations: places.flatMap(({ item, order }) =>
    isConditionPoint(item) ? [] : { flowSiteId: item.flowSiteId, order },
  ),
  conditions: places.flatMap(({ item, order }) => (isConditionPoint(item) ? { uuid: item.uuid, order } : [])),
});

const ordersOfAll = (groups: readonly WaterGroup[]) =>
  toOrders(groups.flatMap(({ items }, index) => numbered(items, index * BLOCK)));

/** What the server has to hear after a water was dragged; nothing when it was dropped where it was. */
export const ordersAfterGroupMove = (groups: readonly WaterGroup[], move: Move) =>
  move.from === move.to ? undefined : ordersOfAll(moved(groups, move));

export const ordersAfterItemMove = (groups: readonly WaterGroup[], group: WaterGroup, move: Move) => {
  if (move.from === move.to) return undefined;
  const items = moved(group.items, move);
  if (groups.every((each) => each.items.every(hasOrder)))
    return toOrders(numbered(items, group.items[0]!.order!));
  // Numbers for this water alone would lift it over those that have none.
  return ordersOfAll(groups.map((each) => (each.waterName === group.waterName ? { ...each, items } : each)));
};
