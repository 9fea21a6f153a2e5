import type { UserContent } from '../../generated/resolvers';
import { nextId } from '../store';

/** Sending a record in for everybody's map makes it wait for a look; `false` takes it back. */
export const review = (submit?: boolean | null): { ugc?: UserContent | null } => {
  if (submit === undefined) return {};
  return { ugc: submit ? { id: nextId(), status: 'P' } : null };
};
