import { useQuery } from '@apollo/client/react';
import { FETCH_SPECIES_LIST } from '@libs/data-access/operations/species';
import { useMemo } from 'react';

import { createSpeciesMatcher } from '@/waters/model/createSpeciesMatcher';

/** All species, and those among them that a text names. No screen uses it: `SpeciesSearchView` has its own list. */
export const useSpeciesList = () => {
  const { data, loading, error } = useQuery(FETCH_SPECIES_LIST, {
    variables: { isEnabledJournal: true },
    fetchPolicy: 'cache-first',
  });
  return useMemo(() => {
    const speciesList = data?.speciesList?.filter((species) => !!species) ?? [];
    return { loading, error, ready: !!data, speciesList, matchSpecies: createSpeciesMatcher(speciesList) };
  }, [data, loading, error]);
};
