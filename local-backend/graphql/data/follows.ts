import { Collection, type StoredRecord } from '../store';
import { now } from './dates';
import { sampleUuid } from './sampleUuid';
import { type User, users } from './users';

/** Its owner follows somebody. */
interface Follow extends StoredRecord {
  followee: string;
  createdOn: string;
}

/** By their places in the list of users. The first is the sample user. */
const sample: [follower: number, followee: number][] = [
  ...[1, 2, 3, 4, 5, 6].map((followee): [number, number] => [0, followee]),
  ...[1, 3, 8].map((follower): [number, number] => [follower, 0]),
  [1, 2],
  [2, 1],
];

export const follows = new Collection<Follow>('follow', () =>
  sample.map(([follower, followee], i) => ({
    uuid: sampleUuid('20', i + 1),
    owner: users.all()[follower]!.uuid,
    followee: users.all()[followee]!.uuid,
    createdOn: now(),
  })),
);

export const followOf = (follower: User, followee: string) =>
  follows.of(follower).find((follow) => follow.followee === followee);

export const followedBy = (user: User) =>
  follows.of(user).flatMap(({ followee }) => users.find(followee) ?? []);
