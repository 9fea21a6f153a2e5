import { graphql } from '../generated';

export const ZUZ_IZOD_OREZEDAD_FRAGMENT = graphql(`
  fragment zuzIzodOrezedadObservation on ZuzIzodOrezedadObservation {
    airTemp
    concerns
    createdBy
    createdOn
    date
    extraNotes
    fishSeen
    flowAmount
    flowUnit
    geom {
      coordinates
      type
    }
    groupId
    hatcherySpecies
    hatches
    id
    images {
      uuid
      uri
      caption
      createdOn
      subType
    }
    locationCode
    locationName
    nonHatcherySpecies
    notes
    reddsPresence
    smells
    uuid
    waterClarity
    waterTemp
    weatherIcon
  }
`);

/** What was observed at one site. */
export const GROUPED_ZUZ_IZOD_OREZEDAD_OBSERVATION_FRAGMENT = graphql(`
  fragment groupedZuzIzodOrezedadObservation on GroupedZuzIzodOrezedadObservation {
    count
    createdOn
    groupId
    items {
      ...zuzIzodOrezedadObservation
    }
  }
`);

export const CREATE_ZUZ_IZOD_OREZEDAD = graphql(`
  mutation CreateZuzIzodOrezedadObservation($input: ZuzIzodOrezedadInput!) {
    createZuzIzodOrezedadObservation(input: $input) {
      ...zuzIzodOrezedadObservation
    }
  }
`);

export const UPDATE_ZUZ_IZOD_OREZEDAD = graphql(`
  mutation UpdateZuzIzodOrezedadObservation($uuid: ID!, $input: ZuzIzodOrezedadInput) {
    updateZuzIzodOrezedadObservation(uuid: $uuid, input: $input) {
      ...zuzIzodOrezedadObservation
    }
  }
`);

export const ADD_ZUZ_IZOD_OREZEDAD_OBSERVATION_IMAGE = graphql(`
  mutation addImageToZuzIzodOrezedadObservation(
    $observationUuid: ID!
    $uuid: ID!
    $uri: String!
    $caption: String
    $subType: String
  ) {
    addImageToZuzIzodOrezedadObservation(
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

export const GROUPED_ZUZ_IZOD_OREZEDAD_OBSERVATIONS = graphql(`
  query GroupedZuzIzodOrezedadObservations {
    groupedZuzIzodOrezedadObservations {
      ...groupedZuzIzodOrezedadObservation
    }
  }
`);

export const ALL_ZUZ_IZOD_OREZEDAD_OBSERVATIONS = graphql(`
  query ZuzIzodOrezedadObservations {
    zuzIzodOrezedadObservations {
      ...zuzIzodOrezedadObservation
    }
  }
`);

export const FETCH_ZUZ_IZOD_OREZEDAD = graphql(`
  query ZuzIzodOrezedadObservation($uuid: ID!) {
    zuzIzodOrezedadObservation(uuid: $uuid) {
      ...zuzIzodOrezedadObservation
    }
  }
`);
