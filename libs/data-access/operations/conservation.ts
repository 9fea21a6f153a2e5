import { graphql } from '../generated';

export const CONSERVATION_OBSERVATION_FRAGMENT = graphql(`
  fragment conservationObservation on ConservationObservation {
    airTemp
    algaeLevel
    algaeColor
    algaeColors
    bottleNumber
    concerns
    createdBy
    createdOn
    date
    fishCaught
    fishHabitats
    fishSeen
    flowAmount
    flowUnit
    geom {
      coordinates
      type
    }
    grainSize
    hatches
    id
    imageUri
    images {
      uuid
      uri
      caption
      createdOn
      subType
    }
    notes
    riverWidth
    smells
    divoLocationCode
    title
    uuid
    waterClarity
    waterDepth
    waterTemp
    weatherIcon
  }
`);

/** What was observed at one place. */
export const GROUPED_CONSERVATION_OBSERVATIONS_FRAGMENT = graphql(`
  fragment groupedConservationObservation on GroupedConservationObservation {
    count
    createdOn
    groupId
    items {
      ...conservationObservation
    }
  }
`);

export const CREATE_CONSERVATION_OBSERVATION = graphql(`
  mutation CreateConservationObservation(
    $airTemp: String
    $algaeColor: String
    $algaeColors: [String]
    $algaeLevel: String
    $bottleNumber: String
    $concerns: [String]
    $conservationIdToGroup: String
    $date: Date
    $fishCaught: String
    $fishHabitats: [String]
    $fishSeen: String
    $flowAmount: Float
    $flowUnit: String
    $geom: GeometryInput
    $grainSize: String
    $groupId: String
    $hatches: [String]
    $imageUri: String
    $notes: String
    $riverWidth: String
    $smells: [String]
    $divoLocationCode: String
    $title: String
    $uuid: ID!
    $waterClarity: String
    $waterDepth: String
    $waterTemp: String
    $weatherIcon: String
  ) {
    createConservationObservation(
      airTemp: $airTemp
      algaeLevel: $algaeLevel
      algaeColor: $algaeColor
      algaeColors: $algaeColors
      bottleNumber: $bottleNumber
      concerns: $concerns
      conservationIdToGroup: $conservationIdToGroup
      date: $date
      fishCaught: $fishCaught
      fishHabitats: $fishHabitats
      fishSeen: $fishSeen
      flowAmount: $flowAmount
      flowUnit: $flowUnit
      geom: $geom
      grainSize: $grainSize
      groupId: $groupId
      hatches: $hatches
      imageUri: $imageUri
      notes: $notes
      riverWidth: $riverWidth
      smells: $smells
      divoLocationCode: $divoLocationCode
      title: $title
      uuid: $uuid
      waterClarity: $waterClarity
      waterDepth: $waterDepth
      waterTemp: $waterTemp
      weatherIcon: $weatherIcon
    ) {
      ...conservationObservation
    }
  }
`);

export const UPDATE_CONSERVATION_OBSERVATION = graphql(`
  mutation UpdateConservationObservation($uuid: ID!, $input: UpdateConservationInput!) {
    updateConservationObservation(uuid: $uuid, input: $input) {
      uuid
      imageUri
    }
  }
`);

export const ADD_OBSERVATION_IMAGE = graphql(`
  mutation addImageToObservation(
    $observationUuid: ID!
    $uuid: ID!
    $uri: String!
    $caption: String
    $subType: String
  ) {
    addImageToObservation(
      observationUuid: $observationUuid
      uuid: $uuid
      uri: $uri
      caption: $caption
      subType: $subType
    ) {
      uuid
      images {
        uuid
        uri
        caption
      }
    }
  }
`);

export const ALL_CONSERVATION_OBSERVATIONS = graphql(`
  query ConservationObservations {
    conservationObservations {
      ...conservationObservation
    }
  }
`);

export const GROUPED_CONSERVATION_OBSERVATIONS = graphql(`
  query GroupedConservationObservation {
    groupedConservationObservations {
      ...groupedConservationObservation
    }
  }
`);

export const FETCH_CONSERVATION_OBSERVATION = graphql(`
  query ConservationObservation($uuid: ID!) {
    conservationObservation(uuid: $uuid) {
      ...conservationObservation
    }
  }
`);
