import { useQuery } from '@apollo/client/react';
import type { SpeciesQuery } from '@libs/data-access/generated/graphql';
import { FETCH_SPECIES_LIST } from '@libs/data-access/operations/species';
import { useMemo } from 'react';

import type { Visibilities } from './visibilityGroup';

export type SpeciesVisibilities = Visibilities;

export interface SpeciesGroup {
  /** Where the species live, or what family they are of. */
  name: string;
  visibilities: { name: string; speciesCode: string }[];
}

type Species = SpeciesQuery['speciesList'][number];

const groupSpecies = (speciesList: Species[]) => {
  const groups = new Map<string, SpeciesGroup>();
  const initialSpeciesVisibilities: SpeciesVisibilities = {};
  for (const { speciesCode, occurrenceGrouping, nameCommon } of speciesList) {
    if (!speciesCode) continue;
    initialSpeciesVisibilities[speciesCode] = false;
    const name = occurrenceGrouping ?? '';
    const group = groups.get(name) ?? { name, visibilities: [] };
    group.visibilities.push({ name: nameCommon, speciesCode });
    groups.set(name, group);
  }
  return { groupedSpeciesList: [...groups.values()], initialSpeciesVisibilities };
};

/** The species that a screen has loaded before; the map alone doesn't ask for them. */
export const useGetSpeciesVisibilities = () => {
  const { data } = useQuery(FETCH_SPECIES_LIST, { fetchPolicy: 'cache-only' });
  const speciesList = data?.speciesList;
  return useMemo(() => groupSpecies(speciesList ?? []), [speciesList]);
};
