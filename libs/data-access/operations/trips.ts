import { graphql } from '../generated';

/** A trip of the paddling journal. */
export const JOURNAL_ENTRY_FRAGMENT = graphql(`
  fragment JournalEntryFields on JournalEntry {
    id
    uuid
    title
    tripDate
    startTime
    endTime
    notes
    isPublic
    activityType
    craftType
    classRating
    rating
    tags
    createdBy
    createdOn
    updatedOn
    flowAmount
    flowUnit
    gageHeight
    waterTemp
    waterTempUnit
    flowSiteId
    closestWaterbodyId
    closestWaterbodyName
    airTemp
    weatherIcon
    weatherPhrase
    windSpeed
    windDirection
    cloudCover
    distance
    averageSpeed
    routes {
      uuid
      title
      distance
      speed
      geom {
        type
        coordinates
      }
      elevationGain
      elevationLoss
      startTime
      endTime
      data
      routeSource
      ugc {
        status
      }
    }
    images {
      uuid
      uri
      caption
    }
    zozedUzors {
      uuid
      title
      type
      geometry
    }
  }
`);

export const JOURNAL_ENTRIES_QUERY = graphql(`
  query JournalEntries {
    journalEntries {
      ...JournalEntryFields
    }
  }
`);

/** Never sent: what the list reads of the cached trips. */
export const JOURNAL_CARDS_QUERY = graphql(`
  query JournalCards {
    journalEntries {
      uuid
      title
      tripDate
    }
  }
`);

export const JOURNAL_ENTRY_QUERY = graphql(`
  query JournalEntry($uuid: ID!) {
    journalEntry(uuid: $uuid) {
      ...JournalEntryFields
    }
  }
`);

/** A trip that its author shares with everybody. */
export const GET_PUBLIC_JOURNAL_ENTRY = graphql(`
  query PublicJournalEntry($uuid: ID!) {
    publicJournalEntry(uuid: $uuid) {
      ...JournalEntryFields
    }
  }
`);

export const CREATE_JOURNAL_ENTRY = graphql(`
  mutation CreateJournalEntry(
    $uuid: ID
    $title: String!
    $tripDate: String
    $startTime: String
    $endTime: String
    $notes: String
    $isPublic: Boolean
    $activityType: ActivityType
    $craftType: CraftType
    $classRating: String
    $rating: Int
    $tags: [String!]
    $routeUuids: [ID!]
    $zozedUzorUuids: [ID!]
    $flowAmount: String
    $flowUnit: String
    $gageHeight: String
    $waterTemp: String
    $waterTempUnit: String
    $flowSiteId: String
    $closestWaterbodyId: String
    $closestWaterbodyName: String
    $airTemp: String
    $weatherIcon: String
    $weatherPhrase: String
    $windSpeed: String
    $windDirection: String
    $cloudCover: String
    $distance: Float
    $averageSpeed: Float
  ) {
    createJournalEntry(
      uuid: $uuid
      title: $title
      tripDate: $tripDate
      startTime: $startTime
      endTime: $endTime
      notes: $notes
      isPublic: $isPublic
      activityType: $activityType
      craftType: $craftType
      classRating: $classRating
      rating: $rating
      tags: $tags
      routeUuids: $routeUuids
      zozedUzorUuids: $zozedUzorUuids
      flowAmount: $flowAmount
      flowUnit: $flowUnit
      gageHeight: $gageHeight
      waterTemp: $waterTemp
      waterTempUnit: $waterTempUnit
      flowSiteId: $flowSiteId
      closestWaterbodyId: $closestWaterbodyId
      closestWaterbodyName: $closestWaterbodyName
      airTemp: $airTemp
      weatherIcon: $weatherIcon
      weatherPhrase: $weatherPhrase
      windSpeed: $windSpeed
      windDirection: $windDirection
      cloudCover: $cloudCover
      distance: $distance
      averageSpeed: $averageSpeed
    ) {
      ...JournalEntryFields
    }
  }
`);

/** What is left out stays, null clears, and lists replace what was attached. */
export const UPDATE_JOURNAL_ENTRY = graphql(`
  mutation UpdateJournalEntry(
    $uuid: ID!
    $title: String
    $tripDate: String
    $startTime: String
    $endTime: String
    $notes: String
    $isPublic: Boolean
    $activityType: ActivityType
    $craftType: CraftType
    $classRating: String
    $rating: Int
    $tags: [String!]
    $routeUuids: [ID!]
    $zozedUzorUuids: [ID!]
    $flowAmount: String
    $flowUnit: String
    $gageHeight: String
    $waterTemp: String
    $waterTempUnit: String
    $flowSiteId: String
    $closestWaterbodyId: String
    $closestWaterbodyName: String
    $airTemp: String
    $weatherIcon: String
    $weatherPhrase: String
    $windSpeed: String
    $windDirection: String
    $cloudCover: String
    $distance: Float
    $averageSpeed: Float
  ) {
    updateJournalEntry(
      uuid: $uuid
      title: $title
      tripDate: $tripDate
      startTime: $startTime
      endTime: $endTime
      notes: $notes
      isPublic: $isPublic
      activityType: $activityType
      craftType: $craftType
      classRating: $classRating
      rating: $rating
      tags: $tags
      routeUuids: $routeUuids
      zozedUzorUuids: $zozedUzorUuids
      flowAmount: $flowAmount
      flowUnit: $flowUnit
      gageHeight: $gageHeight
      waterTemp: $waterTemp
      waterTempUnit: $waterTempUnit
      flowSiteId: $flowSiteId
      closestWaterbodyId: $closestWaterbodyId
      closestWaterbodyName: $closestWaterbodyName
      airTemp: $airTemp
      weatherIcon: $weatherIcon
      weatherPhrase: $weatherPhrase
      windSpeed: $windSpeed
      windDirection: $windDirection
      cloudCover: $cloudCover
      distance: $distance
      averageSpeed: $averageSpeed
    ) {
      ...JournalEntryFields
    }
  }
`);

export const DELETE_JOURNAL_ENTRY = graphql(`
  mutation DeleteJournalEntry($uuid: ID!) {
    deleteJournalEntry(uuid: $uuid)
  }
`);

export const DELETE_JOURNAL_ENTRIES = graphql(`
  mutation DeleteJournalEntries($uuids: [ID!]!) {
    deleteJournalEntries(uuids: $uuids)
  }
`);

export const ADD_IMAGE_TO_JOURNAL_ENTRY = graphql(`
  mutation AddImageToJournalEntry($journalEntryUuid: ID!, $uuid: ID!, $uri: String!, $caption: String) {
    addImageToJournalEntry(journalEntryUuid: $journalEntryUuid, uuid: $uuid, uri: $uri, caption: $caption) {
      ...JournalEntryFields
    }
  }
`);
