import { randomUUID } from 'node:crypto';

import type { Resolvers } from '../../generated/resolvers';
import { comments } from '../data/comments';
import { newestFirst, now } from '../data/dates';
import { activityOf } from '../data/feed';
import { followedBy, followOf, follows as all } from '../data/follows';
import { notify } from '../data/notifications';
import { page, part } from '../data/pages';
import { asSeenBy, personByUuid } from '../data/people';
import { nameOf, type User, users } from '../data/users';

/** Everybody else, those with most waters in common first. */
const neighboursOf = (me: User) =>
  users
    .all()
    .filter(({ uuid }) => uuid !== me.uuid)
    .map((user) => ({
      ...asSeenBy(me, user),
      watersInCommon: user.favoritebodiesofwater.filter((id) => me.favoritebodiesofwater.includes(id)).length,
    }))
    .toSorted((a, b) => b.watersInCommon - a.watersInCommon);

export const follows: Resolvers = {
  Query: {
    followStatus(_, { targetUserUuid }, { me }) {
      const isFollowing = !!followOf(me(), targetUserUuid);
      return { isFollowing, isMutual: isFollowing && !!followOf(personByUuid(targetUserUuid), me().uuid) };
    },
    followingCount: (_, __, { me }) => followedBy(me()).length,
    followingList: (_, range, { me }) =>
      part(followedBy(me()), range).map((person) => asSeenBy(me(), person)),
    followingFeed(_, range, { me }) {
      const people = new Set(followedBy(me()).map(({ uuid }) => uuid));
      return page(newestFirst(comments.all().filter(({ owner }) => people.has(owner ?? ''))), range);
    },
    followingActivity(_, { limit, offset }, { me }) {
      const items = activityOf(followedBy(me()));
      // As if something new had come meanwhile: the last entry of the first page comes again.
      return page(offset ? [...items.slice(0, 1), ...items] : items, { limit, offset });
    },
    paddlersNearYou: (_, range, { me }) => part(neighboursOf(me()), range),
    searchUsers(_, { query, limit }, { me }) {
      const words = query.trim().toLowerCase();
      const found = neighboursOf(me()).filter((user) =>
        `${nameOf(user)} ${user.userName}`.toLowerCase().includes(words),
      );
      return part(found, { limit });
    },
  },
  Mutation: {
    followUser(_, { targetUserUuid }, { me }) {
      const followee = personByUuid(targetUserUuid);
      if (followee.uuid === me().uuid) throw new Error("You can't follow yourself");
      const known = followOf(me(), followee.uuid);
      if (!known) notify(me(), followee.uuid, { type: 'new_follower', title: `${nameOf(me())} follows you` });
      const follow =
        known ?? all.save(me(), { uuid: randomUUID(), followee: followee.uuid }, { createdOn: now() });
      return { ...follow, followerId: me().id, followeeId: followee.id };
    },
    unfollowUser(_, { targetUserUuid }, { me }) {
      const follow = followOf(me(), targetUserUuid);
      if (follow) all.remove(me(), follow.uuid);
      return true;
    },
  },
};
