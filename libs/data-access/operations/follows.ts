import { graphql } from '../generated';

export const PADDLER = graphql(`
  fragment Paddler on PaddlerSummary {
    uuid
    userName
    firstName
    lastName
    avatarUrl
    paddleTypes
    homeRegion
  }
`);

export const FOLLOW_USER = graphql(`
  mutation FollowUser($targetUserUuid: String!) {
    followUser(targetUserUuid: $targetUserUuid) {
      uuid
      followerId
      followeeId
      createdOn
    }
  }
`);

export const UNFOLLOW_USER = graphql(`
  mutation UnfollowUser($targetUserUuid: String!) {
    unfollowUser(targetUserUuid: $targetUserUuid)
  }
`);

export const GET_FOLLOW_STATUS = graphql(`
  query FollowStatus($targetUserUuid: String!) {
    followStatus(targetUserUuid: $targetUserUuid) {
      isFollowing
      isMutual
    }
  }
`);

export const GET_FOLLOWING_COUNT = graphql(`
  query FollowingCount {
    followingCount
  }
`);

export const GET_FOLLOWING_LIST = graphql(`
  query FollowingList($limit: Int, $offset: Int) {
    followingList(limit: $limit, offset: $offset) {
      ...Paddler
    }
  }
`);

export const GET_FOLLOWING_FEED = graphql(`
  query FollowingFeed($limit: Int, $offset: Int) {
    followingFeed(limit: $limit, offset: $offset) {
      items {
        ...Post
        thumbnailImage
        water {
          id
          name
          uuid
          centerOfWater {
            type
            coordinates
          }
        }
        poi {
          id
          name
          uuid
          geometry
        }
      }
      totalCount
      hasMore
    }
  }
`);

export const GET_PADDLERS_NEAR_YOU = graphql(`
  query PaddlersNearYou($limit: Int) {
    paddlersNearYou(limit: $limit) {
      ...Paddler
      watersInCommon
    }
  }
`);

export const GET_WATER_PADDLERS = graphql(`
  query WaterPaddlers($waterId: Int!, $limit: Int) {
    waterPaddlers(waterId: $waterId, limit: $limit) {
      uuid
      userName
      firstName
      lastName
      avatarUrl
      recentActivityType
      activityDate
    }
  }
`);

export const GET_WATER_FOLLOWER_COUNT = graphql(`
  query WaterFollowerCount($waterId: Int!) {
    waterFollowerCount(waterId: $waterId)
  }
`);

export const GET_FOLLOWING_ACTIVITY = graphql(`
  query GetFollowingActivity($limit: Int, $offset: Int) {
    followingActivity(limit: $limit, offset: $offset) {
      items {
        uuid
        contentType
        text
        image
        thumbnailImage
        createdOn
        authorUuid
        userName
        firstName
        lastName
        avatarUrl
        waterId
        waterUuid
        waterName
        poiId
        poiName
        routeDistance
        routeTitle
        journalEntryUuid
        tripTitle
        tripDate
        activityType
        craftType
        classRating
        rating
        notes
        airTemp
        weatherPhrase
        weatherIcon
        flowAmount
        flowUnit
        waterTemp
        closestWaterbodyId
        closestWaterbodyName
        routeUuid
        routeSpeed
        routeElevationGain
        routeStartTime
        routeEndTime
        routeSource
        routeGeom {
          type
          coordinates
        }
        reactionCount
        commentCount
        hasReacted
      }
      totalCount
      hasMore
    }
  }
`);

export const SEARCH_USERS = graphql(`
  query SearchUsers($query: String!, $limit: Int) {
    searchUsers(query: $query, limit: $limit) {
      ...Paddler
    }
  }
`);

export const GET_WATER_PADDLER_DETAILS = graphql(`
  query GetWaterPaddlerDetails($waterId: Int!, $limit: Int, $offset: Int) {
    waterPaddlerDetails(waterId: $waterId, limit: $limit, offset: $offset) {
      ...Paddler
      commentsOnWater
      hazardsOnWater
      totalComments
      isFollowing
    }
  }
`);

export const GET_WATER_COMMUNITY_STATS = graphql(`
  query GetWaterCommunityStats($waterId: Int!) {
    waterCommunityStats(waterId: $waterId) {
      paddlerCount
      followerCount
      commentCount
      hazardCount
    }
  }
`);
