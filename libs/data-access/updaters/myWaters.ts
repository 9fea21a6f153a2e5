import {
  EDIT_FOLLOWED_FLOW_STATION,
  MY_WATERS,
  SAVE_SHARED_CONDITION,
  SAVE_SHARED_FLOW_STATION,
  UNFOLLOW_FLOW_STATION,
  UPDATE_MY_WATER_CARDS_ORDER,
} from '../operations/myWaters';
import { typed, updaterFor } from './types';

/** Behind all cards that have a place. */
const LAST = 9999;

export const EditFollowedFlowStation = updaterFor(EDIT_FOLLOWED_FLOW_STATION, (client) => {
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

export const UnfollowFlowStation = updaterFor(UNFOLLOW_FLOW_STATION, () => ({
  optimisticResponse: ({ id }) => ({
    unfollowFlowStation: typed('FollowedFlowStation', { flowSiteId: String(id) }),
  }),
  update: (cache, { data }) => {
    const gone = data?.unfollowFlowStation?.flowSiteId;
    if (!gone) return;
    cache.updateQuery(
      { query: MY_WATERS },
      (cached) =>
        cached && {
          ...cached,
          followedFlowStations: cached.followedFlowStations.filter((each) => each?.flowSiteId !== gone),
        },
    );
  },
}));

export const UpdateMyWaterCardsOrder = updaterFor(UPDATE_MY_WATER_CARDS_ORDER, () => ({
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

const has = (list: ({ uuid: string } | null)[], saved: { uuid: string }) =>
  list.some((each) => each?.uuid === saved.uuid);

export const SaveSharedCondition = updaterFor(SAVE_SHARED_CONDITION, () => {
  /** For the sender, once the write is answered: whether the user followed it already. */
  const isDuplicate = { current: false };
  return {
    isDuplicate,
    update: (cache, { data }) => {
      const saved = data?.saveSharedCondition;
      if (!saved) return;
      cache.updateQuery({ query: MY_WATERS }, (cached) => {
        const { followedConditions = [], followedFlowStations = [] } = cached ?? {};
        isDuplicate.current = has(followedConditions, saved);
        if (isDuplicate.current) return undefined;
        return { followedFlowStations, followedConditions: [...followedConditions, saved] };
      });
    },
  };
});

export const SaveSharedFlowStation = updaterFor(SAVE_SHARED_FLOW_STATION, () => {
  const isDuplicate = { current: false };
  return {
    isDuplicate,
    update: (cache, { data }) => {
      const saved = data?.saveSharedFlowStation;
      if (!saved) return;
      cache.updateQuery({ query: MY_WATERS }, (cached) => {
        const { followedConditions = [], followedFlowStations = [] } = cached ?? {};
        isDuplicate.current = has(followedFlowStations, saved);
        if (isDuplicate.current) return undefined;
        return { followedConditions, followedFlowStations: [...followedFlowStations, saved] };
      });
    },
  };
});
