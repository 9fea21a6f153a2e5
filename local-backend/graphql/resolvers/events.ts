import { randomUUID } from 'node:crypto';

import type { Resolvers } from '../../generated/resolvers';
import { comments, writeComment } from '../data/comments';
import { newestFirst, now } from '../data/dates';
import { milesTo } from '../data/distance';
import {
  answerOf,
  answersTo,
  attendees,
  events as all,
  type PaddleEvent,
  pointAt,
  positionOf,
  upcoming,
} from '../data/events';
import { notify } from '../data/notifications';
import { membershipIn, paddleGroups } from '../data/paddleGroups';
import { page, part } from '../data/pages';
import { ownerOf, personByUuid } from '../data/people';
import { placeById } from '../data/places';
import { nameOf, type User } from '../data/users';
import { waterById } from '../data/waters';
import { nextId } from '../store';

const eventNamed = (uuid: string) => {
  const event = all.find(uuid);
  if (!event) throw new Error('event not found');
  return event;
};

const linkTo = (uuid: string) => `tandrel://event/${uuid}`;

const goingTo = (uuid: string) => answersTo(uuid).filter(({ status }) => status === 'going');

const answer = (user: User, uuid: string, status: string) => {
  const { maxAttendees } = eventNamed(uuid);
  const known = answerOf(uuid, user);
  const isFull = !!maxAttendees && goingTo(uuid).length >= maxAttendees;
  if (status === 'going' && known?.status !== 'going' && isFull) throw new Error('This event is full');
  return attendees.put({
    uuid: known?.uuid ?? randomUUID(),
    owner: user.uuid,
    eventUuid: uuid,
    status,
    respondedOn: now(),
  });
};

const statuses = ['going', 'interested', 'declined'];

export const events: Resolvers = {
  Query: {
    eventsForPoi: (_, { poiId, limit }) =>
      part(upcoming(all.all().filter((event) => event.poiId === poiId)), { limit }),
    eventsForWater: (_, { waterId, limit }) =>
      part(upcoming(all.all().filter((event) => event.waterId === waterId)), { limit }),
    event: (_, { uuid }) => all.find(uuid),
    myUpcomingEvents(_, range, { me }) {
      const isMine = ({ uuid, owner }: PaddleEvent) =>
        owner === me().uuid || ['going', 'interested'].includes(answerOf(uuid, me())?.status ?? '');
      return page(upcoming(all.all().filter(isMine)), range);
    },
    discoverEvents(_, { latitude, longitude, radiusMiles, search, eventType, ...range }) {
      const words = search?.trim().toLowerCase() ?? '';
      const isNear = (event: PaddleEvent) =>
        latitude == null ||
        longitude == null ||
        radiusMiles == null ||
        milesTo(pointAt(positionOf(event)), [longitude, latitude]) <= radiusMiles;
      const found = all
        .all()
        .filter(
          (event) =>
            (!eventType || event.eventType === eventType) &&
            `${event.title} ${event.locationName}`.toLowerCase().includes(words) &&
            isNear(event),
        );
      return page(upcoming(found), range);
    },
    eventAttendees: (_, { eventUuid, status, ...range }) =>
      page(
        answersTo(eventUuid).filter((each) => !status || each.status === status),
        range,
      ),
    eventFeed: (_, { eventUuid, ...range }) =>
      page(newestFirst(comments.all().filter((post) => post.eventUuid === eventUuid)), range),
  },
  PaddleEvent: {
    attendeeCount: (event) => goingTo(event.uuid).length,
    myRsvpStatus: (event, _, { user }) => answerOf(event.uuid, user)?.status,
    creator: (event) => ownerOf(event),
    group: (event) => paddleGroups.find(event.groupUuid),
    water: (event) => waterById(event.waterId),
    poi: (event) => placeById(event.poiId),
  },
  EventAttendee: {
    appUser: (attendee) => ownerOf(attendee),
  },
  Mutation: {
    createEvent(_, { latitude, longitude, ...sent }, { me }) {
      if (sent.groupUuid && !membershipIn(sent.groupUuid, me())) throw new Error('Join the group first');
      const event = all.save(
        me(),
        { ...sent, uuid: randomUUID(), coordinates: pointAt([longitude, latitude]) },
        { id: nextId(), isEnabled: true, createdOn: now() },
      );
      answer(me(), event.uuid, 'going');
      return event;
    },
    updateEvent(_, { uuid, latitude, longitude, title, startTime, ...sent }, { me }) {
      const hasMoved = latitude != null && longitude != null;
      return all.change(me(), uuid, {
        ...sent,
        title: title ?? undefined,
        startTime: startTime ?? undefined,
        coordinates: hasMoved ? pointAt([longitude, latitude]) : undefined,
      });
    },
    deleteEvent(_, { uuid }, { me }) {
      all.remove(me(), uuid);
      return true;
    },
    rsvpEvent(_, { eventUuid, status }, { me }) {
      if (!statuses.includes(status)) throw new Error(`Unknown answer: ${status}`);
      const { owner, title } = eventNamed(eventUuid);
      const wasGoing = answerOf(eventUuid, me())?.status === 'going';
      const given = answer(me(), eventUuid, status);
      if (status === 'going' && !wasGoing)
        notify(me(), owner, {
          type: 'event_rsvp',
          title: `${nameOf(me())} is going to “${title}”`,
          deepLink: linkTo(eventUuid),
        });
      return given;
    },
    cancelRsvp(_, { eventUuid }, { me }) {
      const given = answerOf(eventUuid, me());
      if (given) attendees.remove(me(), given.uuid);
      return true;
    },
    createEventComment(_, sent, { me }) {
      const { groupUuid, owner, title, uuid } = eventNamed(sent.eventUuid);
      if (!comments.find(sent.uuid))
        notify(me(), owner, {
          type: 'event_comment',
          title: `${nameOf(me())} wrote in “${title}”`,
          body: sent.comment,
          deepLink: linkTo(uuid),
        });
      return writeComment(me(), { ...sent, groupUuid });
    },
    inviteToEvent(_, { eventUuid, targetUserUuid }, { me }) {
      const { title, uuid } = eventNamed(eventUuid);
      notify(me(), personByUuid(targetUserUuid).uuid, {
        type: 'event_invite',
        title: `${nameOf(me())} invited you to “${title}”`,
        deepLink: linkTo(uuid),
      });
      return true;
    },
  },
};
