import type {
  EditFollowedFlowStationMutation,
  EditFollowedFlowStationMutationVariables,
  SaveSharedConditionMutation,
  SaveSharedConditionMutationVariables,
  SaveSharedFlowStationMutation,
  SaveSharedFlowStationMutationVariables,
  UnfollowFlowStationMutation,
  UnfollowFlowStationMutationVariables,
  UpdateMyWaterCardsOrderMutation,
  UpdateMyWaterCardsOrderMutationVariables,
} from '../generated/graphql';
import { MY_WATERS } from '../operations/myWaters';
import { typed, type Updater } from './types';

/** Behind all cards that have a place. */
const LAST = 9999;

export const EditFollowedFlowStation: Updater<
  EditFollowedFlowStationMutation,
  EditFollowedFlowStationMutationVariables
> = (client) => {
  if (!client) {
    console.warn('Hey! you need to pass the client to EditFollowedFlowStation');
    return {};
  }
  return {
    optimisticResponse: ({ id, input }, { IGNORE }) => {
      const stations = client.readQuery({ query: MY_WATERS }, true)?.followedFlowStations;
      const station = stations?.find(({ flowSiteId }) => flowSiteId === String(id));
      const given = Object.fromEntries(Object.entries(input).filter(([, value]) => value !== undefined));
      return station ? { editFollowedFlowStation: { ...station, ...given } } : IGNORE;
    },
  };
};

export const UnfollowFlowStation: Updater<
  UnfollowFlowStationMutation,
  UnfollowFlowStationMutationVariables
> = () => ({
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
          followedFlowStations: cached.followedFlowStations.filter(({ flowSiteId }) => flowSiteId !== gone),
        },
    );
  },
});

export const UpdateMyWaterCardsOrder: Updater<
  UpdateMyWaterCardsOrderMutation,
  UpdateMyWaterCardsOrderMutationVariables
> = () => ({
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
          followedFlowStations: cached.followedFlowStations.map((station) => ({
            ...station,
            order: stations.get(station.flowSiteId) ?? station.order ?? LAST,
          })),
          followedConditions: cached.followedConditions.map((condition) => ({
            ...condition,
            order: conditions.get(condition.uuid) ?? condition.order ?? LAST,
          })),
        },
    );
  },
});

/** Tells the sender, once the write is answered, that the user followed it already. */
interface Duplicate {
  isDuplicate: { current: boolean };
}

const has = (list: { uuid: string }[], saved: { uuid: string }) =>
  list.some(({ uuid }) => uuid === saved.uuid);

export const SaveSharedCondition: Updater<
  SaveSharedConditionMutation,
  SaveSharedConditionMutationVariables,
  Duplicate
> = () => {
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
};

export const SaveSharedFlowStation: Updater<
  SaveSharedFlowStationMutation,
  SaveSharedFlowStationMutationVariables,
  Duplicate
> = () => {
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
};
