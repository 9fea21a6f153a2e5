import { type DateField, formatAge, formatDate } from '@libs/common/format/dates';
import type { PostFragment } from '@libs/data-access/generated/graphql';

/** A post in a group, or a comment on an event. */
export type Post = PostFragment & { thumbnailImage?: string | null };

/** A picture's field may hold a marker instead: that there is none, or the hazard that the post is about. */
export const asPicture = (image: string | null | undefined) =>
  image && image !== 'PLACEHOLDER' && !image.startsWith('hazard:') ? image : undefined;

/** "Just now", "5m", "3h", "2d", and the day itself after 30 of them. */
export const formatPostAge = (createdOn: DateField) => {
  const age = formatAge(createdOn);
  return age.endsWith('mo ago') ? formatDate(createdOn).toLocaleDateString() : age.replace(' ago', '');
};
