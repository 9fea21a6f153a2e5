import { randomUUID } from 'node:crypto';

import { Collection, nextId, type StoredRecord } from '../store';
import { HOUR, now, timeOf } from './dates';
import { events } from './events';
import { journalEntries } from './journal';
import { paddleGroups } from './paddleGroups';
import { places } from './places';
import { sampleUuid } from './sampleUuid';
import { type User, users } from './users';

/** Where a comment stands: one of these, but for a post in a group's event, which has both. */
interface Target {
  waterId?: number | null;
  poiId?: number | null;
  groupUuid?: string | null;
  eventUuid?: string | null;
  /** Of the journal entry behind a trip report. */
  tripUuid?: string | null;
}

export interface Comment extends StoredRecord, Target {
  id: string;
  comment: string;
  image?: string | null;
  thumbnailImage?: string | null;
  isEnabled: boolean;
  createdOn: string;
  /** For who has no account any more. */
  author?: { id: number; userName: string };
}

const notes = [
  'Running clear below the bridge. The left channel is the deeper one.',
  'Gravel bar at the take-out has moved. Land early.',
  'Ramp is slippery in the morning, fine by ten.',
  'Saw two otters and nobody else.',
  'Wind picks up at two. It always does.',
  'New fence across the side channel, marked with orange tape.',
  'The toilet is open again!',
  'Great level for beginners this week.',
  'Parking was full at nine. There is more room across the road.',
  'Trout rising everywhere after lunch.',
];

const groupPosts = [
  'Who is in for Saturday?',
  'Thanks for a lovely day, everybody.',
  'I have a spare dry bag for whoever needs one.',
];

const eventPosts = [
  'I can bring two boats and a trailer.',
  'Shuttle is sorted, see you at the ramp.',
  'Is there room for one more?',
];

const tripPosts = [
  'Looks like a great day!',
  'How was the wind?',
  'We were there an hour after you. What a place.',
  'That stretch is next on my list.',
];

/** Pictures by the comment's place among all. What a card has to cope with stands behind the first twenty. */
const special: Record<number, Partial<Comment>> = {
  2: { image: '/pictures/bend.png', thumbnailImage: '/pictures/bend-small.png' },
  // Only a picture.
  4: { comment: ' ', image: '/pictures/island.png' },
  9: { image: '/pictures/gravel-bar.png', thumbnailImage: '/pictures/gravel-bar-small.png' },
  18: { image: '/pictures/shore.png' },
  21: { owner: undefined, author: { id: 4711, userName: 'old_river_rat' } },
  22: { image: 'PLACEHOLDER', thumbnailImage: null },
  24: { image: '/pictures/missing.png' },
  27: { image: 'PLACEHOLDER' },
};

const wordsFor = ({ tripUuid, eventUuid, groupUuid }: Target) =>
  tripUuid ? tripPosts : eventUuid ? eventPosts : groupUuid ? groupPosts : notes;

/** Every few hours one; but nobody comments on a trip before it is shared. */
const timeFor = ({ tripUuid }: Target, i: number) => {
  const shared = timeOf(journalEntries.find(tripUuid)?.createdOn);
  return shared ? shared + (Date.now() - shared) / (2 + (i % 3)) : Date.now() - (i * 5 + 1) * HOUR;
};

const targets = (): Target[] => [
  // Some waters are busier than others.
  ...[1, 2, 3, 1, 2, 5001, 4, 5, 1, 6, 7, 8, 5003, 2, 3, 1, 8, 9, 5002, 2, 7, 10, 4, 1, 6, 5].map(
    (waterId) => ({
      waterId,
    }),
  ),
  ...places
    .all()
    .slice(0, 6)
    .map(({ id }) => ({ poiId: Number(id) })),
  ...paddleGroups
    .all()
    .slice(0, 2)
    .flatMap(({ uuid: groupUuid }) => [{ groupUuid }, { groupUuid }, { groupUuid }]),
  ...events
    .all()
    .slice(0, 3)
    .flatMap(({ uuid: eventUuid, groupUuid }) => [
      { eventUuid, groupUuid },
      { eventUuid, groupUuid },
    ]),
  ...journalEntries
    .all()
    .filter(({ isPublic }) => isPublic)
    .flatMap(({ uuid: tripUuid }, i) => (i % 2 ? [{ tripUuid }] : [{ tripUuid }, { tripUuid }])),
];

/** Somebody else than whose trip it is. */
const authorFor = ({ tripUuid }: Target, i: number) => {
  const authors = users
    .all()
    .slice(0, 9)
    .map(({ uuid }) => uuid);
  const owner = journalEntries.find(tripUuid)?.owner;
  return authors[i % 9] === owner ? authors[(i + 1) % 9]! : authors[i % 9]!;
};

export const comments = new Collection<Comment>('comment', () =>
  targets().map((target, i) => {
    const time = Math.round(timeFor(target, i));
    const words = wordsFor(target);
    return {
      ...target,
      uuid: sampleUuid('25', i + 1),
      owner: authorFor(target, i),
      id: String(500 + i),
      comment: words[i % words.length]!,
      isEnabled: true,
      createdOn: i % 3 ? String(time) : new Date(time).toISOString(),
      ...special[i],
    };
  }),
);

type Sent = Target & { uuid?: string | null; comment: string; image?: string | null };

export const writeComment = (author: User, { uuid, ...sent }: Sent) =>
  comments.save(
    author,
    { ...sent, uuid: uuid ?? randomUUID() },
    { id: nextId(), isEnabled: true, createdOn: now() },
  );
