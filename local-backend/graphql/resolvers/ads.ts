/*
 * Answers the query for ads by passing its placement to adsFor.
 */
import type { Resolvers } from '../../generated/resolvers';
import { adsFor } from '../data/ads';

export const ads: Resolvers = {
  Query: {
    adsByPlacement: (_, { placement }) => adsFor(placement),
  },
};
