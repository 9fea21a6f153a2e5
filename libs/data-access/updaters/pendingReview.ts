import { UgcStatus } from '../generated/graphql';
import { typed } from './types';

/** What a change says of the record's review for everybody's map; nothing if it leaves that as it is. */
export const pendingReview = ({ submitForUgc }: { submitForUgc?: boolean | null }) => {
  if (submitForUgc === undefined) return {};
  return { ugc: submitForUgc ? typed('UserContent', { status: UgcStatus.P }) : null };
};
