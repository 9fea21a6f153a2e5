import { skipToken, useQuery } from '@apollo/client/react';
import { useRefetch } from '@libs/common/app/useRefetch';
import { ampli } from '@libs/data-access/ampli';
import { useTrackedWrite } from '@libs/data-access/client/trackedWrite';
import { DELETE_COMMENT, FETCH_COMMENTS } from '@libs/data-access/operations/comments';
import { isOnline } from '@libs/platform/network/connectivity';
import { useTell } from '@libs/ui/toasts/useTell';

import { useUser } from '@/account/model/UserContext';
import { type CommentedPlace, idsOf, type PlaceComment, placeProperties } from '@/community/model/comments';
import { isSameId } from '@/community/model/values';

/** What the updater `CreateComment` gives a comment that the server doesn't know yet. */
const NO_AUTHOR = -1;

/**
 * The comments on a water or a place: those in the cache at once, then the server's. One that still waits to be sent
 * is the user's own: it has their name, and they may take it back.
 */
export const useComments = (place: CommentedPlace) => {
  const { appUser } = useUser();
  const variables = idsOf(place);
  const { data, loading, error, refetch } = useQuery(
    FETCH_COMMENTS,
    variables.waterId || variables.poiId ? { variables, fetchPolicy: 'cache-and-network' } : skipToken,
  );
  const comments = (data?.comments ?? []).map((comment) =>
    appUser && comment.createdBy === NO_AUTHOR
      ? { ...comment, createdBy: Number(appUser.id), appUser: { ...appUser, id: Number(appUser.id) } }
      : comment,
  );
  return { comments, loading, error, refetch };
};

export const useCommentCount = (waterId?: number | string, poiId?: number | string) =>
  useComments({ waterId, poiId }).comments.length;

export const useIsOwn = () => {
  const { appUser } = useUser();
  return ({ createdBy }: PlaceComment) => isSameId(appUser?.id, createdBy);
};

const NOT_DELETED = 'Failed to delete comment. Please try again.';

/**
 * Deletes a comment through the journal, where it can't overtake the comment's creation. It leaves all lists at
 * once. `onDeleted` waits for the server's yes, unless there is no signal to wait for.
 */
export const useDeleteComment = () => {
  const send = useTrackedWrite(DELETE_COMMENT);
  const { problem } = useTell();
  const refetch = useRefetch();
  return async ({ uuid }: PlaceComment, onDeleted?: () => void) => {
    let answered;
    try {
      ({ answered } = send({ deleteCommentId: uuid }, { refusedText: NOT_DELETED }));
    } catch {
      return problem(NOT_DELETED);
    }
    const waits = isOnline();
    if (!waits) onDeleted?.();
    try {
      await answered;
    } catch {
      return undefined; // the app tells of a refusal
    }
    void refetch('Comments', 'GetWaterCommunityStats');
    return waits ? onDeleted?.() : undefined;
  };
};

/** For the lists of one place: gives a card its `onDelete`, if the comment is the user's own. */
export const useDeleteOwn = (place: CommentedPlace) => {
  const tell = useTell();
  const remove = useDeleteComment();
  const isOwn = useIsOwn();
  const onDeleted = () => {
    ampli.commentDeleted(placeProperties(place));
    tell.success('Comment deleted successfully!', 3000);
  };
  return (comment: PlaceComment) => (isOwn(comment) ? () => void remove(comment, onDeleted) : undefined);
};
