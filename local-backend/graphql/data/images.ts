import type { Image } from '../../generated/resolvers';
import { nextId } from '../store';
import type { User } from './users';

export type { Image };

/** What the upload queue attaches to a record once the file has arrived. */
export interface Upload {
  uuid: string;
  uri: string;
  caption?: string | null;
  subType?: string | null;
}

const picture = ({ uuid, uri, caption, subType }: Upload, user: User): Image => ({
  uuid,
  uri,
  caption,
  subType,
  createdBy: user.id,
  createdByUsername: user.userName,
  createdOn: new Date().toISOString(),
});

const has = (images: Image[], { uuid }: Upload) => images.some((image) => image.uuid === uuid);

/** A picture for everybody stands first and waits for a look; one that is sent again changes nothing. */
export const withUpload = (images: Image[], upload: Upload, user: User): Image[] =>
  has(images, upload)
    ? images
    : [{ ...picture(upload, user), ugc: { id: nextId(), status: 'P' } }, ...images];

/** Pictures of the user's own records stand in the order in which they came. */
export const withPicture = (images: Image[], upload: Upload, user: User): Image[] =>
  has(images, upload) ? images : [...images, picture(upload, user)];
