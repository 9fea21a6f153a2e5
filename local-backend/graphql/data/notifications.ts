import { randomUUID } from 'node:crypto';

import { Collection, type StoredRecord } from '../store';
import { HOUR, now } from './dates';
import { sampleUuid } from './sampleUuid';
import { nameOf, sampleUser, type User, users } from './users';

export interface Notification extends StoredRecord {
  type: string;
  title: string;
  body?: string | null;
  deepLink?: string | null;
  imageUrl?: string | null;
  metadata?: unknown;
  isRead: boolean;
  createdOn: string;
  actorUuid?: string;
}

const hazard = `tandrel://map/hazard?uuid=${sampleUuid('11', 21)}`;
const club = `tandrel://group/${sampleUuid('21', 1)}`;
const float = `tandrel://event/${sampleUuid('23', 1)}`;
const trip = `tandrel://trip-report/${sampleUuid('17', 2)}`;

/** Of every kind, and one that the app doesn't know. A title begins with the name of who caused it. */
const samples: [type: string, title: string, deepLink?: string | null, body?: string][] = [
  ['trip_report_comment', 'commented on “Upper canyon, top to bottom”', trip, 'How was the third rapid?'],
  ['hazard_reported', 'reported a hazard on the Gallatin River', `${hazard}&from=push`, 'New Rapid/Hole'],
  ['event_rsvp', 'is going to “Float to the headwaters”', float],
  ['new_follower', 'follows you'],
  ['group_post', 'posted in Headwaters Paddle Club', club, 'Who is in for Saturday?'],
  [
    'new_comment',
    'commented on the Madison River',
    'tandrel://water/1',
    'Trout rising everywhere after lunch.',
  ],
  ['hazard_confirmed', 'confirmed a hazard on the Jefferson River', hazard],
  ['event_invite', 'invited you to “Gallatin clean-up”', `tandrel://event/${sampleUuid('23', 2)}`],
  ['group_invite', 'invited you to Wednesday Night Whitewater', `tandrel://group/${sampleUuid('21', 2)}`],
  ['group_new_member', 'joined Headwaters Paddle Club', club],
  ['group_new_event', 'planned an event in Headwaters Paddle Club', float],
  ['event_comment', 'wrote in “Float to the headwaters”', float, 'Shuttle is sorted.'],
  ['followed_activity', 'left a note at a boat ramp', 'tandrel://poi/13'],
  ['new_route', 'shared a route', null],
  ['route_shared', 'sent you a route', ''],
  ['season_opening', 'says the season is open', 'tandrel://water/soon'],
];

export const notifications = new Collection<Notification>('notification', () =>
  // More than two pages.
  Array.from({ length: 75 }, (_, i) => {
    const [type, title, deepLink, body] = samples[i % samples.length]!;
    const actor = users.all()[1 + (i % 8)]!;
    const time = Date.now() - (i * i + 1) * HOUR;
    return {
      uuid: sampleUuid('27', i + 1),
      owner: sampleUser().uuid,
      type,
      title: `${nameOf(actor)} ${title}`,
      body,
      deepLink,
      metadata: i % 2 ? null : { count: i },
      isRead: i >= 3,
      createdOn: i % 2 ? String(time) : new Date(time).toISOString(),
      actorUuid: actor.uuid,
    };
  }),
);

type News = Pick<Notification, 'type' | 'title' | 'body' | 'deepLink'>;

/** Tells somebody what another did; nobody hears of their own doings. */
export const notify = (actor: User, recipient: string | undefined, news: News) => {
  if (!recipient || recipient === actor.uuid) return;
  notifications.put({
    ...news,
    uuid: randomUUID(),
    owner: recipient,
    isRead: false,
    createdOn: now(),
    actorUuid: actor.uuid,
  });
};
