import { nextId } from '../store';
import type { User } from './users';

export interface Image {
  uuid: string;
  /** Begins with "/" when the backend serves it itself. */
  uri: string | null;
  caption?: string | null;
  attribution?: string;
  createdBy?: string;
  createdByUsername?: string;
  createdOn: string;
  ugc?: { id: string; status: string };
  isPrimary?: boolean;
  isLegacy?: boolean;
  isContributor?: boolean;
}

/** What the upload queue attaches to a record once the file has arrived. */
export interface Upload {
  uuid: string;
  uri: string;
  caption?: string | null;
}

/** The new picture stands first; one that is sent again changes nothing. */
export const withUpload = (images: Image[], { uuid, uri, caption }: Upload, user: User): Image[] =>
  images.some((image) => image.uuid === uuid)
    ? images
    : [
        {
          uuid,
          uri,
          caption,
          createdBy: user.id,
          createdByUsername: user.userName,
          createdOn: new Date().toISOString(),
          ugc: { id: nextId(), status: 'P' },
        },
        ...images,
      ];
