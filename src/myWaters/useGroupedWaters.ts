import { useQuery } from '@apollo/client/react';
import { useTrackedWrite } from '@libs/data-access/client/trackedWrite';
import { MY_WATERS, UPDATE_MY_WATER_CARDS_ORDER } from '@libs/data-access/operations/myWaters';
import { everyInView } from '@libs/platform/device/everyInView';
import { timeSince } from '@libs/platform/pause';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useRef } from 'react';

import { itemsOf, type WaterGroup } from './model/items';
import { groupByWater, type Move, ordersAfterGroupMove, ordersAfterItemMove } from './model/order';

const FRESH_MS = 300_000;
const LOOK_AGAIN_MS = 10_000;

/** What the user follows, by water. It is kept fresh while its screen is in view. */
export const useGroupedWaters = () => {
  const { data, loading, error, refetch } = useQuery(MY_WATERS, { fetchPolicy: 'cache-and-network' });
  // What is listed stays when it fails.
  const refresh = useCallback(() => refetch().catch(() => undefined), [refetch]);

  const lastRefresh = useRef(0);
  useFocusEffect(
    useCallback(() => {
      const check = () => {
        if (timeSince(lastRefresh.current) < FRESH_MS) return;
        lastRefresh.current = Date.now();
        void refresh();
      };
      return everyInView(LOOK_AGAIN_MS, check);
    }, [refresh]),
  );

  const groups = useMemo(() => groupByWater(itemsOf(data)), [data]);
  return { groups, isKnown: !!data, loading, error, refresh };
};

export type GroupedWaters = ReturnType<typeof useGroupedWaters>;

/** Stores where the user has dragged a water, or an item within its water. */
export const useWaterReorder = (groups: readonly WaterGroup[]) => {
  const write = useTrackedWrite(UPDATE_MY_WATER_CARDS_ORDER);
  const send = async (orders: ReturnType<typeof ordersAfterGroupMove>, problem: string) => {
    try {
      if (orders) await write(orders).answered;
    } catch (error) {
      console.error(problem, error);
    }
  };
  return {
    onGroupDragEnd: (move: Move) =>
      void send(ordersAfterGroupMove(groups, move), 'Failed to update group order:'),
    onItemDragEnd: (group: WaterGroup, move: Move) =>
      void send(ordersAfterItemMove(groups, group, move), 'Failed to update order:'),
  };
};
