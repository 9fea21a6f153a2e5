import type { Resolvers } from '../../generated/resolvers';
import { newestFirst, now } from '../data/dates';
import { nextOrder, reels as all } from '../data/reels';
import { nextId } from '../store';

export const reels: Resolvers = {
  Query: {
    rivanetReelSubmission: (_, { uuid }, { me }) => all.findOwn(me(), uuid),
    rivanetReelSubmissions: (_, __, { me }) => newestFirst(all.of(me())),
  },
  Mutation: {
    createRivanetReelSubmission: (_, { input }, { me }) =>
      all.save(me(), input, {
        id: nextId(),
        orderNumber: nextOrder(),
        status: 'P',
        paymentReceived: false,
        createdOn: now(),
      }),
    updateRivanetReelSubmission: (_, { uuid, input }, { me }) => all.change(me(), uuid, input),
    deleteRivanetReelSubmission(_, { uuid }, { me }) {
      const reel = all.findOwn(me(), uuid);
      if (reel && (reel.status !== 'P' || reel.paymentReceived))
        throw new Error('Only a pending, unpaid submission can be deleted');
      return all.remove(me(), uuid);
    },
  },
};
