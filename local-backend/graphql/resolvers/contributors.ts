import type { Resolvers } from '../../generated/resolvers';
import { contributionsTo, contributorsTo } from '../data/contributors';
import { followOf } from '../data/follows';
import { part } from '../data/pages';
import { asSeenBy } from '../data/people';
import { users } from '../data/users';
import { waterById } from '../data/waters';

const contributorsOf = (waterId: number) => {
  const water = waterById(waterId);
  return water ? contributorsTo(water) : [];
};

const followerCount = (waterId: number) =>
  users.all().filter(({ favoritebodiesofwater }) => favoritebodiesofwater.includes(String(waterId))).length;

export const contributors: Resolvers = {
  Query: {
    waterPaddlers: (_, { waterId, limit }) =>
      part(contributorsOf(waterId), { limit }).map(({ user, recentActivityType, activityDate }) => ({
        ...user,
        recentActivityType,
        activityDate,
      })),
    waterPaddlerDetails: (_, { waterId, ...range }, { me }) =>
      part(contributorsOf(waterId), range).map(({ user, ...counts }) => ({
        ...asSeenBy(me(), user),
        ...counts,
        isFollowing: !!followOf(me(), user.uuid),
      })),
    waterFollowerCount: (_, { waterId }) => followerCount(waterId),
    waterCommunityStats(_, { waterId }) {
      const water = waterById(waterId);
      if (!water) return null;
      const { comments, hazards } = contributionsTo(water);
      return {
        paddlerCount: contributorsTo(water).length,
        followerCount: followerCount(waterId),
        commentCount: comments.length,
        hazardCount: hazards.length,
      };
    },
  },
};
