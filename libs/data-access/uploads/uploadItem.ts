import { timeSince } from '@libs/platform/pause';

/** What a picture belongs to. */
export const EntityType = {
  COMMENT: 'COMMENT',
  /** The comment itself is created once its picture has arrived. */
  COMMENT_WITH_IMAGE: 'COMMENT_WITH_IMAGE',
  CONSERVATION: 'CONSERVATION',
  /** The main picture of a catch. */
  JOURNAL_MAIN: 'JOURNAL_MAIN',
  JOURNAL_WATER_CLARITY: 'JOURNAL_WATER_CLARITY',
  ROUTE: 'ROUTE',
  /** Waypoints and hazards. */
  WAYPOINT: 'WAYPOINT',
  WATERBODY: 'WATERBODY',
  POI: 'POI',
  VUDE_REEL: 'VUDE_REEL',
  ZUZ_IZOD_OREZEDAD: 'ZUZ_IZOD_OREZEDAD',
  /** A picture of a trip. */
  JOURNAL_IMAGE: 'JOURNAL_IMAGE',
} as const;
export type EntityType = (typeof EntityType)[keyof typeof EntityType];

export const UploadStatus = {
  PENDING: 'PENDING',
  IN_PROGRESS: 'IN_PROGRESS',
  /** The latest attempt failed; another one follows, unless the item is in the list of failed uploads. */
  FAILED: 'FAILED',
  COMPLETED: 'COMPLETED',
} as const;
export type UploadStatus = (typeof UploadStatus)[keyof typeof UploadStatus];

/** A picture as a form hands it over. */
export interface NewUpload {
  entity: EntityType;
  filePath: string;
  /** The uuid of the record that the picture belongs to. */
  id: string;
  /** The uuid that the picture will have where its record has a list of them. */
  itemUuid?: string;
  caption?: string;
  /** What the picture shows, among the kinds that an observation asks for. */
  subType?: string;
  /** The uuids of a trip and its picture, for the same one on the trip's route: if they are deleted, it is, too. */
  goesWith?: string[];
  /** A waypoint or route that was submitted for everybody. */
  isUgc?: boolean;
  /** The one photo of an older waypoint, which is no part of its list. */
  isLegacyPhoto?: boolean;
  commentText?: string;
  waterId?: number;
  poiId?: number;
}

export interface UploadQueueItem extends NewUpload {
  /** The queue's own copy, which nobody else has, so that it also tells items apart. */
  filePath: string;
  itemUuid: string;
  originalUri: string;
  status: UploadStatus;
  attemptCount: number;
  /** When the latest attempt began, in milliseconds since 1970. */
  lastAttempt: number;
  failureReason?: string;
  permanentlyFailed?: boolean;
  /** The uuid of the user whose picture it is; without one it becomes the next user's who signs in. */
  owner?: string;
  /** The id of the journalled write that it was saved with: it waits for that, and goes if that is refused. */
  savedWith?: string;
}

/** What makes the comment of a `COMMENT_WITH_IMAGE`, with its picture at that address. */
export const commentWithImage = ({ id, commentText = '', waterId, poiId }: NewUpload, image: string) => ({
  uuid: id,
  comment: commentText,
  waterId,
  poiId,
  image,
});

const SINGLE_PICTURES = new Set<EntityType>([
  'COMMENT',
  'COMMENT_WITH_IMAGE',
  'JOURNAL_MAIN',
  'JOURNAL_WATER_CLARITY',
  'VUDE_REEL',
]);
const isSingle = ({ entity, isLegacyPhoto }: NewUpload) => SINGLE_PICTURES.has(entity) || !!isLegacyPhoto;

/** Whether both are meant for a field that holds only one picture. */
export const isSameField = (a: UploadQueueItem, b: NewUpload & Pick<UploadQueueItem, 'owner'>) =>
  a.entity === b.entity && a.id === b.id && a.owner === b.owner && isSingle(a) && isSingle(b);

/** After a failure, counted from the start of the attempt: 4, 8, 16, 32 seconds with an interval of 2. */
export const waitAfter = ({ attemptCount }: UploadQueueItem, interval: number) =>
  Math.min(interval * 2 ** attemptCount, 1_800_000);

export const isDue = (item: UploadQueueItem, interval: number) =>
  item.status === UploadStatus.PENDING ||
  (item.status === UploadStatus.FAILED && timeSince(item.lastAttempt) >= waitAfter(item, interval));
