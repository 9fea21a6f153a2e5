/** What a comment is about. */
export type CommentedPlace = { waterId: number } | { poiId: number };
