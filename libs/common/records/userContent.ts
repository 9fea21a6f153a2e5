/** What routes and waypoints have in common. */
import { parseJson } from '@libs/platform/storage/parseJson';

/** The classes of whitewater that their forms offer. */
export const classes = ['II', 'II+', 'III-', 'III', 'III+', 'IV-', 'IV', 'IV+', 'V-', 'V', 'V+'];

export const MAX_IMAGES = 5;

/** A field that comes as an object or, from the API and from tiles, as JSON. Empty when it is neither. */
export const readObjectField = <Fields extends object>(field: unknown): Partial<Fields> => {
  const value = parseJson(field);
  return value && typeof value === 'object' && !Array.isArray(value) ? value : {};
};

export interface RecordImage {
  uri: string;
  uuid?: string | null;
  caption?: string | null;
}

/** The same for `images`. */
export const readImages = (field: unknown): RecordImage[] => {
  const value = parseJson(field);
  return Array.isArray(value) ? value.filter((image) => image?.uri) : [];
};

/** From `ugc`: "P" pending, "A" approved, "R" rejected. A private record has none. */
export const reviewStatusOf = (ugc: unknown) =>
  readObjectField<{ status: string | null }>(ugc).status ?? undefined;

/** What waits for its review, or has passed it, can't be changed or deleted. */
export const isLockedByReview = (ugc: unknown) => ['P', 'A'].includes(reviewStatusOf(ugc) ?? '');
