import { skipToken, useQuery } from '@apollo/client/react';
import {
  GET_SPECIES_CONTENT_BY_SPECIES,
  GET_SPECIES_CONTENT_BY_SPECIES_AND_STATE,
} from '@libs/data-access/operations/species';

/** What is written about a species in a state, or without one the first that is written about it anywhere. */
export const useSpeciesContent = (species: string, state: string | undefined) => {
  const inState = useQuery(
    GET_SPECIES_CONTENT_BY_SPECIES_AND_STATE,
    state ? { variables: { species, state } } : skipToken,
  );
  const anywhere = useQuery(GET_SPECIES_CONTENT_BY_SPECIES, state ? skipToken : { variables: { species } });
  const { loading, error, refetch } = state ? inState : anywhere;
  const content = state
    ? inState.data?.speciesContentBySpeciesAndState
    : anywhere.data?.speciesContentBySpecies?.[0];
  return { content, loading, error, retry: () => void refetch() };
};
