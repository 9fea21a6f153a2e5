import { formatDateToFriendly, getRelativeTime } from '@libs/common/format/dates';
import type { ImageRecord } from '@libs/ui/display/normalizeImages';

/** Who took a photo and how long ago, or else when. */
export const photoHeading = ({ createdByUsername, createdOn }: ImageRecord) => {
  if (!createdByUsername) return createdOn ? formatDateToFriendly(createdOn) : '';
  return createdOn ? `${createdByUsername} • ${getRelativeTime(createdOn)}` : createdByUsername;
};

/** Whether there is anything to say about a photo. */
export const hasPhotoDetails = ({ caption, attribution, createdOn, ugc, createdByUsername }: ImageRecord) =>
  Boolean(caption || attribution || createdOn || (ugc && createdByUsername));
