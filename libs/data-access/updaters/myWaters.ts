import type { ApolloCache } from '@apollo/client';

import type { MyWatersDataQuery } from '../generated/graphql';
import {
  EDIT_FOLLOWED_FLOW_STATION,
  MY_WATERS,
  SAVE_SHARED_CONDITION,
  SAVE_SHARED_FLOW_STATION,
  UNFOLLOW_FLOW_STATION,
  UPDATE_MY_WATER_CARDS_ORDER,
} from '../operations/myWaters';
import { typed, journalled, updaterFor } from './types';

/** Behind all cards that have a place. */
const LAST = 9999;

type Lists = Pick<MyWatersDataQuery, 'followedConditions' | 'followedFlowStations'>;
type Identity = { flowSiteId: string } | { uuid: string };

/** A user follows a gauge once, whatever the uuid of that. */
const keyOf = (item: Identity | null) =>
  item && ('flowSiteId' in item ? `gauge ${item.flowSiteId}` : item.uuid);

const nothingFollowed: Lists = { followedConditions: [], followedFlowStations: [] };

/**
 * Appends what the server has answered with to its cached list, and returns whether it was there already. A list
 * that was never fetched stays so, unless `uncached` stands in for it.
 */
export const addToMyWaters = (
  cache: ApolloCache,
  item: Lists[keyof Lists][number] | null | undefined,
  uncached?: Lists,
) => {
  if (!item) return false;
  const list = 'flowSiteId' in item ? 'followedFlowStations' : 'followedConditions';
  let wasThere = false;
  cache.updateQuery({ query: MY_WATERS }, (cached) => {
    const lists = cached ?? uncached;
    wasThere = !!lists?.[list].some((each) => keyOf(each) === keyOf(item));
    return lists && !wasThere ? { ...lists, [list]: [...lists[list], item] } : undefined;
  });
  return wasThere;
};

export const removeFromMyWaters = (cache: ApolloCache, item: Identity | null | undefined) => {
  if (!item) return;
  const stays = (each: Identity | null) => keyOf(each) !== keyOf(item);
  cache.updateQuery(
    { query: MY_WATERS },
    (cached) =>
      cached && {
        followedConditions: cached.followedConditions.filter(stays),
        followedFlowStations: cached.followedFlowStations.filter(stays),
      },
  );
};

export const EditFollowedFlowStation = journalled('FLOW_STATION', EDIT_FOLLOWED_FLOW_STATION, (client) => {
  if (!client) {
    console.warn('Hey! you need to pass the client to EditFollowedFlowStation');
    return {};
  }
  return {
    optimisticResponse: ({ id, input }, { IGNORE }) => {
      const stations = client.readQuery({ query: MY_WATERS }, true)?.followedFlowStations;
      const station = stations?.find((each) => each?.flowSiteId === String(id));
      const given = Object.fromEntries(Object.entries(input).filter(([, value]) => value !== undefined));
      return station ? { editFollowedFlowStation: { ...station, ...given } } : IGNORE;
    },
  };
});

export const UnfollowFlowStation = journalled('FLOW_STATION', UNFOLLOW_FLOW_STATION, () => ({
  optimisticResponse: ({ id }) => ({
    unfollowFlowStation: typed('FollowedFlowStation', { flowSiteId: String(id) }),
  }),
  update: (cache, _, { variables }) => removeFromMyWaters(cache, { flowSiteId: String(variables.id) }),
}));

export const UpdateMyWaterCardsOrder = journalled('FLOW_STATION', UPDATE_MY_WATER_CARDS_ORDER, () => ({
  optimisticResponse: ({ flowStations, conditions }) => ({
    updateFlowStationOrders: [flowStations]
      .flat()
      .map(({ flowSiteId, order = null }) =>
        typed('FollowedFlowStation', { flowSiteId: String(flowSiteId), order }),
      ),
    updateConditionOrders: [conditions]
      .flat()
      .map(({ uuid, order = null }) => typed('followedCondition', { uuid: String(uuid), order })),
  }),
  update: (cache, { data }) => {
    if (!data) return;
    const stations = new Map(data.updateFlowStationOrders?.map((each) => [each.flowSiteId, each.order]));
    const conditions = new Map(data.updateConditionOrders?.map((each) => [each.uuid, each.order]));
    cache.updateQuery(
      { query: MY_WATERS },
      (cached) =>
        cached && {
          followedFlowStations: cached.followedFlowStations
            .filter((each) => !!each)
            .map((station) => ({
              ...station,
              order: stations.get(station.flowSiteId) ?? station.order ?? LAST,
            })),
          followedConditions: cached.followedConditions
            .filter((each) => !!each)
            .map((condition) => ({
              ...condition,
              order: conditions.get(condition.uuid) ?? condition.order ?? LAST,
            })),
        },
    );
  },
}));

export const SaveSharedCondition = updaterFor(SAVE_SHARED_CONDITION, () => {
  /** For the sender, once the write is answered: whether the user followed it already. */
  const isDuplicate = { current: false };
  return {
    isDuplicate,
    update: (cache, { data }) => {
      isDuplicate.current = addToMyWaters(cache, data?.saveSharedCondition, nothingFollowed);
    },
  };
});

export const SaveSharedFlowStation = updaterFor(SAVE_SHARED_FLOW_STATION, () => {
  const isDuplicate = { current: false };
  return {
    isDuplicate,
    update: (cache, { data }) => {
      isDuplicate.current = addToMyWaters(cache, data?.saveSharedFlowStation, nothingFollowed);
    },
  };
});
