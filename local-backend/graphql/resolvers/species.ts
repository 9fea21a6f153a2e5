import type { Resolvers } from '../../generated/resolvers';
import { species as list } from '../data/species';

const content = (name: string, state: string) => {
  const known = list.find(({ nameCommon }) => nameCommon === name);
  return (
    known && {
      id: known.id,
      state,
      species: name,
      scientificName: known.nameScientific,
      generalDescription: `<p>${name} like cold, moving water.</p>`,
    }
  );
};

export const species: Resolvers = {
  Query: {
    speciesList: () => list,
    speciesContentBySpecies: (_, { species: name }) => [content(name, 'MT')].filter(Boolean),
    speciesContentBySpeciesAndState: (_, { species: name, state }) => content(name, state),
  },
};
