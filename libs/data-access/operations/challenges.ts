import { graphql } from '../generated';

export const CHALLENGE_DETAILS = graphql(`
  fragment ChallengeDetails on Challenge {
    id
    uuid
    groupId
    title
    description
    metric
    goal
    unit
    startDate
    endDate
    activityTypes
    isEnabled
    participantCount
    createdBy
    createdOn
    myProgress {
      uuid
      currentValue
      completedAt
    }
  }
`);

export const GET_GROUP_LEADERBOARD = graphql(`
  query GetGroupLeaderboard($groupUuid: ID!, $metric: String!, $timeframe: String!, $limit: Int) {
    groupLeaderboard(groupUuid: $groupUuid, metric: $metric, timeframe: $timeframe, limit: $limit) {
      isMember
      userUuid
      userName
      firstName
      lastName
      avatarUrl
      totalDistance
      routeCount
      uniqueWaters
      activeDays
    }
  }
`);

export const GET_GROUP_CHALLENGES = graphql(`
  query GetGroupChallenges($groupUuid: ID!, $limit: Int, $offset: Int) {
    groupChallenges(groupUuid: $groupUuid, limit: $limit, offset: $offset) {
      items {
        ...ChallengeDetails
        waterbodyId
        waterbodyName
      }
      totalCount
      hasMore
    }
  }
`);

export const GET_CHALLENGE = graphql(`
  query GetChallenge($uuid: ID!) {
    challenge(uuid: $uuid) {
      ...ChallengeDetails
    }
  }
`);

export const GET_CHALLENGE_LEADERBOARD = graphql(`
  query GetChallengeLeaderboard($challengeUuid: ID!, $limit: Int) {
    challengeLeaderboard(challengeUuid: $challengeUuid, limit: $limit) {
      uuid
      appUser {
        ...Person
      }
      currentValue
      completedAt
      rank
    }
  }
`);

export const CREATE_CHALLENGE = graphql(`
  mutation CreateChallenge(
    $groupUuid: ID!
    $title: String!
    $description: String
    $metric: String!
    $goal: Float
    $unit: String
    $startDate: String!
    $endDate: String!
    $activityTypes: [String!]
    $waterbodyId: Int
    $waterbodyName: String
  ) {
    createChallenge(
      groupUuid: $groupUuid
      title: $title
      description: $description
      metric: $metric
      goal: $goal
      unit: $unit
      startDate: $startDate
      endDate: $endDate
      activityTypes: $activityTypes
      waterbodyId: $waterbodyId
      waterbodyName: $waterbodyName
    ) {
      id
      uuid
      title
      description
      metric
      goal
      unit
      startDate
      endDate
      participantCount
      createdOn
    }
  }
`);

export const JOIN_CHALLENGE = graphql(`
  mutation JoinChallenge($challengeUuid: ID!) {
    joinChallenge(challengeUuid: $challengeUuid) {
      uuid
      currentValue
      completedAt
      appUser {
        id
        uuid
        userName
      }
    }
  }
`);

export const LEAVE_CHALLENGE = graphql(`
  mutation LeaveChallenge($challengeUuid: ID!) {
    leaveChallenge(challengeUuid: $challengeUuid)
  }
`);

export const DELETE_CHALLENGE = graphql(`
  mutation DeleteChallenge($challengeUuid: ID!) {
    deleteChallenge(challengeUuid: $challengeUuid)
  }
`);
