import type { PlaceCommentFragment } from '@libs/data-access/generated/graphql';

import { numericId } from './values';

/** What the cards read of a comment on a water or a place. */
export type PlaceComment = Omit<PlaceCommentFragment, 'water'> & {
  water: { id: string; name: string; uuid: string | null } | null;
};

/** The water or the place that a screen's comments are about. */
export interface CommentedPlace {
  /** A number, or its digits. */
  waterId?: number | string;
  poiId?: number | string;
  waterName?: string | null;
  poiName?: string | null;
  poiType?: string | null;
  waterbodyUuid?: string | null;
  waterbodyType?: string | null;
}

export const idsOf = ({ waterId, poiId }: CommentedPlace) => ({
  waterId: numericId(waterId),
  poiId: numericId(poiId),
});

/** What analytics learns of it. */
export const placeProperties = ({ waterId, poiId, waterName, poiName, poiType }: CommentedPlace) => ({
  comment_origin: waterId ? 'waterbody_detail' : 'poi',
  waterbody_id: waterId ? String(waterId) : null,
  waterbody_name: waterName || null,
  poi_id: poiId ? String(poiId) : null,
  poi_name: poiName || null,
  poi_type: poiType || null,
});
