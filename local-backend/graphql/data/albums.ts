import { randomUUID } from 'node:crypto';

import { Collection, type StoredRecord } from '../store';
import { conservationObservations } from './conservation';
import { type Image, type Upload, withPicture } from './images';
import { journalEntries } from './journal';
import { routes } from './routes';
import type { User } from './users';
import { waypoints } from './waypoints';
import { partnerObservations } from './zuzIzodOrezedad';

type Album = StoredRecord & { images?: Image[] | null };

/** Whatever a user attaches pictures to. */
const albums = [
  journalEntries,
  routes,
  waypoints,
  conservationObservations,
  partnerObservations,
] as unknown as Collection<Album>[];

export const addImage = <T extends Album>(
  album: Collection<T>,
  user: User,
  recordUuid: string,
  upload: Upload,
) => {
  const images = withPicture(album.own(user, recordUuid).images ?? [], upload, user);
  return album.change(user, recordUuid, { images } as Partial<T>);
};

/** Changes the pictures of the user's own record that has this one; undefined if none has. */
export const changeImage = (user: User, uuid: string, change: (image: Image) => Image | undefined) => {
  for (const album of albums)
    for (const { uuid: recordUuid, images } of album.of(user)) {
      const image = images?.find((each) => each.uuid === uuid);
      if (!image) continue;
      const changed = change(image);
      album.change(user, recordUuid, {
        images: images!.flatMap((each) => (each === image ? (changed ?? []) : each)),
      });
      return changed ?? image;
    }
  return undefined;
};

/** For a copied record: taking a picture off it leaves the original's alone. */
export const ownCopies = (images?: Image[] | null) =>
  (images ?? []).map((image) => ({ ...image, uuid: randomUUID() }));
