/*
 * Runs group challenges and their leaderboards. Standings are not stored: they are worked out on
 * each request, by progressOf for participants of a challenge and by paddlingOf for a group over a
 * span of time. A metric name passes through metricNamed before it picks a sum or is saved.
 * Joining saves a participant that links a user to a challenge, and leaving removes it.
 */
import { randomUUID } from 'node:crypto';

import type { Resolvers } from '../../generated/resolvers';
import {
  challenges as all,
  participants,
  participantsIn,
  participationIn,
  progressOf,
} from '../data/challenges';
import { DAY, now, timeOf } from '../data/dates';
import { membershipIn, paddleGroups } from '../data/paddleGroups';
import { metrics, type Paddling, paddlingOf } from '../data/paddling';
import { page, part } from '../data/pages';
import { ownerOf } from '../data/people';
import { users } from '../data/users';
import { nextId } from '../store';

/**
 * The infinite span makes the start of the range minus infinity, so everything counts.
 */
const days: Record<string, number> = { week: 7, month: 30, all_time: Infinity };

/**
 * Turns free text into a key of Paddling. An unknown name is an error, since it would otherwise
 * read undefined and spoil the sorting.
 */
const metricNamed = (name: string): keyof Paddling => {
  const metric = metrics.find((each) => each === name);
  if (!metric) throw new Error(`Unknown metric: ${name}`);
  return metric;
};

const challengeNamed = (uuid: string) => {
  const challenge = all.find(uuid);
  if (!challenge) throw new Error("This challenge doesn't exist any more.");
  return challenge;
};

/**
 * Ranks are places in the sorted list, so equal values do not share one: 3, 8 and 8 become 8 at
 * rank 1, 8 at rank 2 and 3 at rank 3.
 */
const ranked = (uuid: string) =>
  participantsIn(uuid)
    .map(progressOf)
    .toSorted((a, b) => b.currentValue - a.currentValue)
    .map((participant, i) => ({ ...participant, rank: i + 1 }));

export const challenges: Resolvers = {
  Query: {
    groupLeaderboard(_, { groupUuid, metric, timeframe, limit }) {
      // A week reaches back 7 times DAY from now; a timeframe that days does not list counts as
      // all time.
      const from = Date.now() - (days[timeframe] ?? Infinity) * DAY;
      // Lists members even when they did nothing in the span, and non-members as soon as they have
      // an active day.
      const rows = users
        .all()
        .map((user) => ({ user, done: paddlingOf(user, { from, to: Date.now() }) }))
        .filter(({ user, done }) => done.active_days > 0 || membershipIn(groupUuid, user))
        .toSorted((a, b) => b.done[metricNamed(metric)] - a.done[metricNamed(metric)]);
      // The list is cut after sorting, so the limit keeps the best. The index then runs over the
      // returned rows: the first has its distance as a number, the second as text.
      return part(rows, { limit }).map(({ user, done }, i) => ({
        ...user,
        userUuid: user.uuid,
        isMember: !!membershipIn(groupUuid, user),
        // Some sums come as text.
        totalDistance: i % 2 ? String(done.distance) : done.distance,
        routeCount: done.route_count,
        uniqueWaters: done.unique_waters,
        activeDays: done.active_days,
      }));
    },
    groupChallenges: (_, { groupUuid, ...range }) =>
      page(
        all.all().filter((challenge) => challenge.groupUuid === groupUuid),
        range,
      ),
    challenge: (_, { uuid }) => all.find(uuid),
    challengeLeaderboard: (_, { challengeUuid, limit }) =>
      part(all.find(challengeUuid) ? ranked(challengeUuid) : [], { limit }),
  },
  Challenge: {
    groupId: (challenge) => paddleGroups.find(challenge.groupUuid)?.id,
    isEnabled: () => true,
    participantCount: (challenge) => participantsIn(challenge.uuid).length,
    createdBy: (challenge) => ownerOf(challenge)?.id,
    myProgress(challenge, _, { user }) {
      // A viewer who has not joined gets no progress here, rather than a progress of zero.
      const mine = participationIn(challenge.uuid, user);
      return mine && progressOf(mine);
    },
  },
  Mutation: {
    createChallenge(_, { metric, ...sent }, { me }) {
      if (!membershipIn(sent.groupUuid, me())) throw new Error('Join the group first');
      // An end equal to the start is refused too.
      if (timeOf(sent.endDate) <= timeOf(sent.startDate))
        throw new Error('The end must come after the start');
      return all.save(
        me(),
        { ...sent, uuid: randomUUID(), metric: metricNamed(metric) },
        { id: nextId(), createdOn: now() },
      );
    },
    // The app shows these errors to its user.
    joinChallenge(_, { challengeUuid }, { me }) {
      // An unknown challenge fails first, then one that is over, then one already joined; the user
      // sees the first reason that holds.
      const { endDate } = challengeNamed(challengeUuid);
      if (timeOf(endDate) < Date.now()) throw new Error('This challenge is over.');
      if (participationIn(challengeUuid, me())) throw new Error('You have already joined this challenge.');
      return progressOf(participants.save(me(), { uuid: randomUUID(), challengeUuid }, {}));
    },
    leaveChallenge(_, { challengeUuid }, { me }) {
      const mine = participationIn(challengeUuid, me());
      // Leaving a challenge one is not in changes nothing and still succeeds, so a repeated
      // request does no harm.
      if (mine) participants.remove(me(), mine.uuid);
      return true;
    },
    deleteChallenge(_, { challengeUuid }, { me }) {
      all.remove(me(), challengeUuid);
      return true;
    },
  },
};
