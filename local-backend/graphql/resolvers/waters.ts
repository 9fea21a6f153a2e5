import type { Resolvers } from '../../generated/resolvers';
import { rivers } from '../../region';

export const waters: Resolvers = {
  Query: {
    river(_, { id }) {
      const river = rivers.features.find(({ properties }) => properties.uuid === id)?.properties;
      return river && { id, name: river.name, length: Number(river.len) };
    },
  },
};
