import { graphql } from '../generated';

export const FETCH_ALL_COMMENTS = graphql(`
  query AllComments {
    comments {
      comment
      createdBy
      createdOn
      image
      thumbnailImage
      appUser {
        userName
      }
      uuid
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
  }
`);

export const GET_COMMUNITY_FEED = graphql(`
  query GetCommunityFeed($limit: Int, $offset: Int, $lat: Float, $lng: Float, $radiusMiles: Float) {
    communityFeed(limit: $limit, offset: $offset, lat: $lat, lng: $lng, radiusMiles: $radiusMiles) {
      items {
        uuid
        contentType
        id
        comment
        image
        thumbnailImage
        createdOn
        createdBy
        appUser {
          ...Person
        }
        water {
          id
          name
          uuid
          waterType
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
          pointOfInterestType {
            id
            name
          }
        }
        paddleGroup {
          id
          uuid
          name
        }
        event {
          id
          uuid
          title
        }
        text
        authorUuid
        userName
        firstName
        lastName
        avatarUrl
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
        routeDistance
        routeSpeed
        routeElevationGain
        routeStartTime
        routeEndTime
        routeSource
        routeGeom {
          type
          coordinates
        }
        routeData
        routeImages {
          uuid
          uri
          caption
        }
        tripReportWaypoints
        reactionCount
        commentCount
        hasReacted
      }
      totalCount
      hasMore
    }
  }
`);

export const ADD_REACTION = graphql(`
  mutation AddReaction($targetType: String!, $targetUuid: String!, $reactionType: String) {
    addReaction(targetType: $targetType, targetUuid: $targetUuid, reactionType: $reactionType)
  }
`);

export const REMOVE_REACTION = graphql(`
  mutation RemoveReaction($targetType: String!, $targetUuid: String!) {
    removeReaction(targetType: $targetType, targetUuid: $targetUuid)
  }
`);

export const GET_TRIP_REPORT_COMMENTS = graphql(`
  query GetTripReportComments($journalEntryUuid: ID!, $limit: Int, $offset: Int) {
    tripReportComments(journalEntryUuid: $journalEntryUuid, limit: $limit, offset: $offset) {
      ...Post
    }
  }
`);

export const CREATE_TRIP_REPORT_COMMENT = graphql(`
  mutation CreateTripReportComment($journalEntryUuid: ID!, $comment: String!, $image: String, $uuid: ID) {
    createTripReportComment(
      journalEntryUuid: $journalEntryUuid
      comment: $comment
      image: $image
      uuid: $uuid
    ) {
      ...Post
    }
  }
`);
