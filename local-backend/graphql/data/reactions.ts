import { Collection, type StoredRecord } from '../store';
import { comments } from './comments';
import { journalEntries } from './journal';
import { sampleUuid } from './sampleUuid';
import { type User, users } from './users';
import { vary } from './vary';

/** A like. */
interface Reaction extends StoredRecord {
  /** Of a comment, or of the journal entry behind a trip report. */
  target: string;
}

export const reactions = new Collection<Reaction>('reaction', () => {
  const trips = journalEntries.all().filter(({ isPublic }) => isPublic);
  return [...comments.all(), ...trips].flatMap(({ uuid: target }, i) =>
    users
      .all()
      .filter((_, j) => vary(i, j) < 0.2)
      .map(({ uuid: owner }, j) => ({ uuid: sampleUuid('26', i * 20 + j), owner, target })),
  );
});

export const likesOf = (target: string) => reactions.all().filter((reaction) => reaction.target === target);

export const likeOf = (user: User | undefined, target: string) =>
  likesOf(target).find(({ owner }) => !!user && owner === user.uuid);
