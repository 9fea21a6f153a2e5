import { graphql } from '../generated';

export const SPECIES_CONTENT_FRAGMENT = graphql(`
  fragment SpeciesContentFields on SpeciesContent {
    id
    state
    species
    generalDescription
    scientificName
    alternateNames
    targetStrategy
    essentialGearConventional
    essentialGearFly
    seasons
    techniques
    luresBaitsConventional
    luresBaitsFly
    waterConditions
    keyLocations
    habitatDistribution
    specificSpots
    physicalDescription
    diet
    behaviorPatterns
    conservationStatus
    sizeLimits
    bagLimits
    seasonDates
    specialRules
    additionalNotes
    stateUuid
  }
`);

export const FETCH_SPECIES_LIST = graphql(`
  query Species($isEnabledFilter: Boolean, $isEnabledJournal: Boolean) {
    speciesList(isEnabledFilter: $isEnabledFilter, isEnabledJournal: $isEnabledJournal) {
      id
      nameCommon
      nameScientific
      occurrenceGrouping
      speciesCode
      popularOrder
      thumbnailUrl
    }
  }
`);

export const GET_SPECIES_CONTENT_BY_SPECIES = graphql(`
  query GetSpeciesContentBySpecies($species: String!) {
    speciesContentBySpecies(species: $species) {
      ...SpeciesContentFields
    }
  }
`);

export const GET_SPECIES_CONTENT_BY_SPECIES_AND_STATE = graphql(`
  query GetSpeciesContentBySpeciesAndState($species: String!, $state: String!) {
    speciesContentBySpeciesAndState(species: $species, state: $state) {
      ...SpeciesContentFields
    }
  }
`);
