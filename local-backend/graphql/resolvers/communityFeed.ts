/*
 * Builds the community's feed with its likes and the comments on shared trips. Entries come from
 * feed, may be narrowed to a radius around a point, and are then cut into pages; likes and
 * comments are counted per entry when a query asks for them. A reaction is tied to its entry by
 * the entry's uuid as target, a trip's comment by tripUuid. Trip reports are reached through
 * sharedTrip, both for reading comments and for writing them.
 */
import { randomUUID } from 'node:crypto';

import type { Geometry } from 'geojson';

import type { Resolvers } from '../../generated/resolvers';
import { type Comment, comments, writeComment } from '../data/comments';
import { newestFirst } from '../data/dates';
import { milesTo } from '../data/distance';
import { events, positionOf } from '../data/events';
import { communityFeed as feed } from '../data/feed';
import { journalEntries } from '../data/journal';
import { notify } from '../data/notifications';
import { page, part } from '../data/pages';
import { placeById } from '../data/places';
import { likeOf, likesOf, reactions } from '../data/reactions';
import { nameOf } from '../data/users';
import { waterById } from '../data/waters';
import { postFields } from './comments';

type Entry = ReturnType<typeof feed>[number];

/** Where an entry is; nowhere for talk in a group. */
const geometryOf = (entry: Entry): Geometry | null | undefined => {
  // The first place found wins: the route, then a reported hazard, the event, the place and last
  // the water.
  if ('routeGeom' in entry && entry.routeGeom) return entry.routeGeom as Geometry;
  const { waterId, poiId, eventUuid, image } = entry as Comment;
  // The third part between colons holds the position, longitude first: “hazard:rock:-111,45” gives
  // the point [-111, 45]. Any other image gives no hazard and the search goes on.
  const [, , hazard] = image?.startsWith('hazard:') ? image.split(':') : [];
  if (hazard) return { type: 'Point', coordinates: hazard.split(',').map(Number) };
  const event = events.find(eventUuid);
  if (event) return { type: 'Point', coordinates: positionOf(event) };
  return placeById(poiId)?.point ?? waterById(waterId)?.shape;
};

const commentsOn = (trip: string) => comments.all().filter(({ tripUuid }) => tripUuid === trip);

/**
 * A private trip fails with the same words as a missing one, so the answer does not tell that it
 * exists.
 */
const sharedTrip = (uuid: string) => {
  const trip = journalEntries.find(uuid);
  if (!trip?.isPublic) throw new Error('trip report not found');
  return trip;
};

/**
 * Shared by both kinds of item, so an entry shows the same numbers in the feed and in the activity
 * of people one follows.
 */
const counts: Resolvers['FeedItem'] & Resolvers['FollowingActivityItem'] = {
  reactionCount: (entry) => likesOf((entry as Entry).uuid).length,
  commentCount: (entry) => commentsOn((entry as Entry).uuid).length,
  hasReacted: (entry, _, { user }) => !!likeOf(user, (entry as Entry).uuid),
};

export const communityFeed: Resolvers = {
  Query: {
    communityFeed(_, { limit, offset, lat, lng, radiusMiles }) {
      // An entry without a geometry is left out of a search by distance. The non-null marks hold
      // because this runs only when hasPlace is true.
      const isNear = (entry: Entry) => {
        const geometry = geometryOf(entry);
        return !!geometry && milesTo(geometry, [lng!, lat!]) <= radiusMiles!;
      };
      // All three values are needed, or the feed comes unfiltered. A latitude, longitude or radius
      // of 0 counts as given.
      const hasPlace = lat != null && lng != null && radiusMiles != null;
      return page(hasPlace ? feed().filter(isNear) : feed(), { limit, offset });
    },
    tripReportComments: (_, { journalEntryUuid, ...range }) =>
      part(newestFirst(commentsOn(sharedTrip(journalEntryUuid).uuid)), range),
  },
  FeedItem: { ...postFields, ...counts } as Resolvers['FeedItem'],
  FollowingActivityItem: counts,
  Mutation: {
    addReaction(_, { targetUuid }, { me }) {
      // A second like by the same user adds no record, so reactionCount rises by one at most per
      // user.
      if (!likeOf(me(), targetUuid)) reactions.save(me(), { uuid: randomUUID(), target: targetUuid }, {});
      return true;
    },
    removeReaction(_, { targetUuid }, { me }) {
      const like = likeOf(me(), targetUuid);
      // Taking back a like that isn't there succeeds without a change.
      if (like) reactions.remove(me(), like.uuid);
      return true;
    },
    createTripReportComment(_, { journalEntryUuid, ...sent }, { me }) {
      const { owner, uuid, title } = sharedTrip(journalEntryUuid);
      // Looked up before writeComment stores the comment, since afterwards it would be found each
      // time and nobody would be told. A repeated send finds it and stays quiet.
      if (!comments.find(sent.uuid))
        notify(me(), owner, {
          type: 'trip_report_comment',
          title: `${nameOf(me())} commented on “${title}”`,
          body: sent.comment,
          deepLink: `tandrel://trip-report/${uuid}`,
        });
      return writeComment(me(), { ...sent, tripUuid: uuid });
    },
  },
};
