import { graphql } from '../generated';

export const FOLLOWED_CONDITION_FRAGMENT = graphql(`
  fragment FollowedConditionFields on followedCondition {
    uuid
    name
    waterName
    coordinates
    createdOn
    updatedOn
    order
    pointOfInterestId
    zozedUzorId
    zozedUzor {
      uuid
    }
    idealConditions {
      uuid
      conditionType
      from
      to
    }
  }
`);

export const FOLLOWED_FLOW_STATION_DATA_FRAGMENT = graphql(`
  fragment followedFlowStationData on FollowedFlowStation {
    uuid
    waterName
    stationName
    createdOn
    updatedOn
    idealFlowHigh
    idealFlowLow
    idealGageHeightHigh
    idealGageHeightLow
    idealTempHigh
    idealTempLow
    order
    flowSiteId
    flowSite {
      id
      geometry
      name
      siteId
      isEnabled
      noaaId
      agencyCode
      flowData {
        id
        name
        riverId
        temperature {
          ...flow
        }
        flow {
          ...flow
        }
        gageHeight {
          ...flow
        }
      }
    }
  }
`);

/** Both lists of My Waters. */
export const MY_WATERS = graphql(`
  query MyWatersData {
    followedFlowStations {
      flowSiteId
      ...followedFlowStationData
    }
    followedConditions {
      ...FollowedConditionFields
    }
  }
`);

export const FOLLOW_FLOW_STATION = graphql(`
  mutation FollowFlowStation($id: ID!, $waterName: String!) {
    followFlowStation(flowSiteId: $id, waterName: $waterName) {
      flowSiteId
      ...followedFlowStationData
    }
  }
`);

export const EDIT_FOLLOWED_FLOW_STATION = graphql(`
  mutation EditFollowedFlowStation($id: ID!, $input: EditFollowedFlowStationInput!) {
    editFollowedFlowStation(flowSiteId: $id, input: $input) {
      flowSiteId
      ...followedFlowStationData
    }
  }
`);

export const UNFOLLOW_FLOW_STATION = graphql(`
  mutation UnfollowFlowStation($id: ID!) {
    unfollowFlowStation(flowSiteId: $id) {
      flowSiteId
    }
  }
`);

/** The order of all cards; gauges and condition points share one numbering. */
export const UPDATE_MY_WATER_CARDS_ORDER = graphql(`
  mutation UpdateMyWaterCardsOrder(
    $flowStations: [UpdateFlowStationOrderInput!]!
    $conditions: [UpdateConditionOrderInput!]!
  ) {
    updateFlowStationOrders(input: $flowStations) {
      flowSiteId
      order
    }
    updateConditionOrders(input: $conditions) {
      uuid
      order
    }
  }
`);

export const FOLLOW_CONDITION = graphql(`
  mutation FollowCondition($input: FollowConditionInput!) {
    followCondition(input: $input) {
      ...FollowedConditionFields
    }
  }
`);

export const EDIT_FOLLOWED_CONDITION = graphql(`
  mutation EditFollowedCondition($uuid: ID!, $input: EditFollowedConditionInput!) {
    editFollowedCondition(uuid: $uuid, input: $input) {
      uuid
      name
      waterName
      coordinates
      createdOn
      updatedOn
      order
      pointOfInterestId
      zozedUzorId
      idealConditions {
        uuid
        conditionType
        from
        to
      }
    }
  }
`);

export const DELETE_FOLLOWED_CONDITION = graphql(`
  mutation DeleteFollowedCondition($uuid: ID!) {
    deleteFollowedCondition(uuid: $uuid) {
      uuid
      name
      waterName
      coordinates
      createdOn
      updatedOn
      order
      pointOfInterestId
      zozedUzorId
    }
  }
`);

export const SAVE_SHARED_CONDITION = graphql(`
  mutation SaveSharedCondition($uuid: ID!) {
    saveSharedCondition(uuid: $uuid) {
      ...FollowedConditionFields
    }
  }
`);

export const SAVE_SHARED_FLOW_STATION = graphql(`
  mutation SaveSharedFlowStation($followedFlowStationUuid: ID!) {
    saveSharedFlowStation(followedFlowStationUuid: $followedFlowStationUuid) {
      uuid
      ...followedFlowStationData
    }
  }
`);
