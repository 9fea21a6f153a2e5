import { graphql } from '../generated';

export const EVENT_ROW = graphql(`
  fragment EventRow on PaddleEvent {
    id
    uuid
    title
    startTime
    locationName
    eventType
    attendeeCount
    myRsvpStatus
    creator {
      id
      uuid
      userName
    }
    group {
      id
      uuid
      name
    }
  }
`);

export const EVENT_CARD = graphql(`
  fragment EventCard on PaddleEvent {
    id
    uuid
    title
    description
    imageUrl
    startTime
    endTime
    locationName
    coordinates
    eventType
    attendeeCount
    myRsvpStatus
    createdOn
    creator {
      id
      uuid
      userName
    }
    group {
      id
      uuid
      name
    }
    water {
      id
      name
      uuid
    }
  }
`);

export const GET_EVENTS_FOR_POI = graphql(`
  query GetEventsForPoi($poiId: Int!, $limit: Int) {
    eventsForPoi(poiId: $poiId, limit: $limit) {
      ...EventRow
    }
  }
`);

export const GET_EVENTS_FOR_WATER = graphql(`
  query GetEventsForWater($waterId: Int!, $limit: Int) {
    eventsForWater(waterId: $waterId, limit: $limit) {
      ...EventRow
    }
  }
`);

export const GET_EVENT = graphql(`
  query GetEvent($uuid: ID!) {
    event(uuid: $uuid) {
      id
      uuid
      title
      description
      imageUrl
      startTime
      endTime
      locationName
      coordinates
      eventType
      maxAttendees
      attendeeCount
      myRsvpStatus
      isEnabled
      createdOn
      creator {
        id
        uuid
        userName
        firstName
        lastName
      }
      group {
        id
        uuid
        name
        avatarUrl
      }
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
        pointOfInterestType {
          id
          name
        }
      }
    }
  }
`);

export const GET_MY_UPCOMING_EVENTS = graphql(`
  query GetMyUpcomingEvents($limit: Int, $offset: Int) {
    myUpcomingEvents(limit: $limit, offset: $offset) {
      items {
        ...EventCard
      }
      totalCount
      hasMore
    }
  }
`);

export const DISCOVER_EVENTS = graphql(`
  query DiscoverEvents(
    $latitude: Float
    $longitude: Float
    $radiusMiles: Float
    $search: String
    $eventType: String
    $limit: Int
    $offset: Int
  ) {
    discoverEvents(
      latitude: $latitude
      longitude: $longitude
      radiusMiles: $radiusMiles
      search: $search
      eventType: $eventType
      limit: $limit
      offset: $offset
    ) {
      items {
        ...EventCard
      }
      totalCount
      hasMore
    }
  }
`);

export const GET_EVENT_ATTENDEES = graphql(`
  query GetEventAttendees($eventUuid: ID!, $status: String, $limit: Int, $offset: Int) {
    eventAttendees(eventUuid: $eventUuid, status: $status, limit: $limit, offset: $offset) {
      items {
        uuid
        status
        respondedOn
        appUser {
          ...Person
          homeRegion
        }
      }
      totalCount
      hasMore
    }
  }
`);

export const GET_EVENT_FEED = graphql(`
  query GetEventFeed($eventUuid: ID!, $limit: Int, $offset: Int) {
    eventFeed(eventUuid: $eventUuid, limit: $limit, offset: $offset) {
      items {
        ...Post
        thumbnailImage
      }
      totalCount
      hasMore
    }
  }
`);

export const CREATE_EVENT = graphql(`
  mutation CreateEvent(
    $title: String!
    $description: String
    $imageUrl: String
    $startTime: String!
    $endTime: String
    $locationName: String
    $latitude: Float!
    $longitude: Float!
    $eventType: String
    $maxAttendees: Int
    $groupUuid: ID
    $waterId: Int
    $poiId: Int
  ) {
    createEvent(
      title: $title
      description: $description
      imageUrl: $imageUrl
      startTime: $startTime
      endTime: $endTime
      locationName: $locationName
      latitude: $latitude
      longitude: $longitude
      eventType: $eventType
      maxAttendees: $maxAttendees
      groupUuid: $groupUuid
      waterId: $waterId
      poiId: $poiId
    ) {
      id
      uuid
      title
      startTime
      endTime
      locationName
      eventType
      attendeeCount
      myRsvpStatus
      createdOn
    }
  }
`);

export const UPDATE_EVENT = graphql(`
  mutation UpdateEvent(
    $uuid: ID!
    $title: String
    $description: String
    $imageUrl: String
    $startTime: String
    $endTime: String
    $locationName: String
    $latitude: Float
    $longitude: Float
    $eventType: String
    $maxAttendees: Int
    $waterId: Int
    $poiId: Int
  ) {
    updateEvent(
      uuid: $uuid
      title: $title
      description: $description
      imageUrl: $imageUrl
      startTime: $startTime
      endTime: $endTime
      locationName: $locationName
      latitude: $latitude
      longitude: $longitude
      eventType: $eventType
      maxAttendees: $maxAttendees
      waterId: $waterId
      poiId: $poiId
    ) {
      id
      uuid
      title
      startTime
      endTime
      locationName
      eventType
      attendeeCount
      myRsvpStatus
      water {
        id
        uuid
        name
      }
      poi {
        id
        uuid
        name
      }
    }
  }
`);

export const DELETE_EVENT = graphql(`
  mutation DeleteEvent($uuid: ID!) {
    deleteEvent(uuid: $uuid)
  }
`);

export const RSVP_EVENT = graphql(`
  mutation RsvpEvent($eventUuid: ID!, $status: String!) {
    rsvpEvent(eventUuid: $eventUuid, status: $status) {
      uuid
      status
      respondedOn
    }
  }
`);

export const CANCEL_RSVP = graphql(`
  mutation CancelRsvp($eventUuid: ID!) {
    cancelRsvp(eventUuid: $eventUuid)
  }
`);

export const CREATE_EVENT_COMMENT = graphql(`
  mutation CreateEventComment($eventUuid: ID!, $comment: String!, $image: String, $uuid: ID) {
    createEventComment(eventUuid: $eventUuid, comment: $comment, image: $image, uuid: $uuid) {
      ...Post
    }
  }
`);

export const INVITE_TO_EVENT = graphql(`
  mutation InviteToEvent($eventUuid: ID!, $targetUserUuid: String!) {
    inviteToEvent(eventUuid: $eventUuid, targetUserUuid: $targetUserUuid)
  }
`);
