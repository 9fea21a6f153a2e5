import { dateMs } from '@libs/common/format/dates';

/** A server's picture, with what the kit reads of it. Anything else stays on it. */
export interface ImageRecord {
  uri?: string | null;
  caption?: string | null;
  attribution?: string | null;
  isLegacy?: boolean | null;
  isPrimary?: boolean | null;
  createdOn?: string | null;
  /** Nobody, or 0, for a picture that no user contributed. */
  createdBy?: string | number | null;
  createdByUsername?: string | null;
  ugc?: object | null;
}

export type ImageInput = string | ImageRecord;

/** Addresses or records as new records, in the order in which they are shown: legacy, primary, then newest first. */
export const normalizeImages = (images?: readonly ImageInput[] | null): ImageRecord[] =>
  (images ?? [])
    .map((image) => (typeof image === 'string' ? { uri: image } : { ...image }))
    .toSorted(
      (a, b) =>
        Number(b.isLegacy === true) - Number(a.isLegacy === true) ||
        Number(b.isPrimary === true) - Number(a.isPrimary === true) ||
        dateMs(b.createdOn) - dateMs(a.createdOn),
    );
