import { graphql } from '../generated';

export const GROUP_CARD = graphql(`
  fragment GroupCard on PaddleGroup {
    id
    uuid
    name
    description
    avatarUrl
    coverImageUrl
    region
    memberCount
    isJoined
    role
    createdOn
  }
`);

export const GET_PADDLE_GROUPS_FOR_WATER = graphql(`
  query GetPaddleGroupsForWater($waterId: Int!, $limit: Int) {
    paddleGroupsForWater(waterId: $waterId, limit: $limit) {
      id
      uuid
      name
      avatarUrl
      memberCount
      isJoined
      region
    }
  }
`);

export const GET_PADDLE_GROUP = graphql(`
  query GetPaddleGroup($uuid: ID!) {
    paddleGroup(uuid: $uuid) {
      ...GroupCard
      creator {
        id
        uuid
        userName
        firstName
        lastName
      }
      waters {
        id
        name
        uuid
        centerOfWater {
          type
          coordinates
        }
      }
    }
  }
`);

export const GET_MY_PADDLE_GROUPS = graphql(`
  query GetMyPaddleGroups($limit: Int, $offset: Int) {
    myPaddleGroups(limit: $limit, offset: $offset) {
      items {
        ...GroupCard
      }
      totalCount
      hasMore
    }
  }
`);

export const DISCOVER_PADDLE_GROUPS = graphql(`
  query DiscoverPaddleGroups($search: String, $limit: Int, $offset: Int) {
    discoverPaddleGroups(search: $search, limit: $limit, offset: $offset) {
      items {
        ...GroupCard
      }
      totalCount
      hasMore
    }
  }
`);

export const GET_PADDLE_GROUP_MEMBERS = graphql(`
  query GetPaddleGroupMembers($groupUuid: ID!, $limit: Int, $offset: Int) {
    paddleGroupMembers(groupUuid: $groupUuid, limit: $limit, offset: $offset) {
      items {
        uuid
        role
        joinedOn
        appUser {
          ...Person
        }
      }
      totalCount
      hasMore
    }
  }
`);

export const GET_PADDLE_GROUP_FEED = graphql(`
  query GetPaddleGroupFeed($groupUuid: ID!, $limit: Int, $offset: Int) {
    paddleGroupFeed(groupUuid: $groupUuid, limit: $limit, offset: $offset) {
      items {
        ...Post
        thumbnailImage
        water {
          id
          name
          uuid
        }
        poi {
          id
          name
          uuid
        }
      }
      totalCount
      hasMore
    }
  }
`);

export const GET_PADDLE_GROUP_EVENTS = graphql(`
  query GetPaddleGroupEvents($groupUuid: ID!, $limit: Int, $offset: Int) {
    paddleGroupEvents(groupUuid: $groupUuid, limit: $limit, offset: $offset) {
      items {
        id
        uuid
        title
        description
        imageUrl
        startTime
        endTime
        locationName
        eventType
        attendeeCount
        myRsvpStatus
        createdOn
        creator {
          id
          uuid
          userName
        }
        water {
          id
          name
          uuid
        }
      }
      totalCount
      hasMore
    }
  }
`);

export const CREATE_PADDLE_GROUP = graphql(`
  mutation CreatePaddleGroup(
    $name: String!
    $description: String
    $avatarUrl: String
    $coverImageUrl: String
    $region: String
    $waterIds: [Int!]
  ) {
    createPaddleGroup(
      name: $name
      description: $description
      avatarUrl: $avatarUrl
      coverImageUrl: $coverImageUrl
      region: $region
      waterIds: $waterIds
    ) {
      ...GroupCard
    }
  }
`);

export const UPDATE_PADDLE_GROUP = graphql(`
  mutation UpdatePaddleGroup(
    $uuid: ID!
    $name: String
    $description: String
    $avatarUrl: String
    $coverImageUrl: String
    $region: String
  ) {
    updatePaddleGroup(
      uuid: $uuid
      name: $name
      description: $description
      avatarUrl: $avatarUrl
      coverImageUrl: $coverImageUrl
      region: $region
    ) {
      id
      uuid
      name
      description
      avatarUrl
      coverImageUrl
      region
      memberCount
    }
  }
`);

export const DELETE_PADDLE_GROUP = graphql(`
  mutation DeletePaddleGroup($uuid: ID!) {
    deletePaddleGroup(uuid: $uuid)
  }
`);

export const JOIN_PADDLE_GROUP = graphql(`
  mutation JoinPaddleGroup($groupUuid: ID!) {
    joinPaddleGroup(groupUuid: $groupUuid) {
      uuid
      role
      joinedOn
    }
  }
`);

export const LEAVE_PADDLE_GROUP = graphql(`
  mutation LeavePaddleGroup($groupUuid: ID!) {
    leavePaddleGroup(groupUuid: $groupUuid)
  }
`);

export const ADD_WATER_TO_PADDLE_GROUP = graphql(`
  mutation AddWaterToPaddleGroup($groupUuid: ID!, $waterId: Int!) {
    addWaterToPaddleGroup(groupUuid: $groupUuid, waterId: $waterId)
  }
`);

export const REMOVE_WATER_FROM_PADDLE_GROUP = graphql(`
  mutation RemoveWaterFromPaddleGroup($groupUuid: ID!, $waterId: Int!) {
    removeWaterFromPaddleGroup(groupUuid: $groupUuid, waterId: $waterId)
  }
`);

export const CREATE_GROUP_POST = graphql(`
  mutation CreateGroupPost($groupUuid: ID!, $comment: String!, $image: String, $uuid: ID) {
    createGroupPost(groupUuid: $groupUuid, comment: $comment, image: $image, uuid: $uuid) {
      ...Post
    }
  }
`);

export const INVITE_TO_GROUP = graphql(`
  mutation InviteToGroup($groupUuid: ID!, $targetUserUuid: String!) {
    inviteToGroup(groupUuid: $groupUuid, targetUserUuid: $targetUserUuid)
  }
`);
