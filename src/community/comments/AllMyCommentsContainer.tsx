import { useQuery } from '@apollo/client/react';
import { ampli } from '@libs/data-access/ampli';
import { QUERY_COMMENTS_BY_USER } from '@libs/data-access/operations/comments';
import { DefaultToast, ToastContext } from '@libs/ui/toasts';
import { useContext } from 'react';

import type { PlaceComment } from '@/community/model/comments';
import { useShowPlace } from '@/community/shared/useShowPlace';

import { FeedComment } from './commentCards';
import { CommentList } from './CommentList';
import { useDeleteComment } from './useComments';

/** All that the user has written, each with the way to its place. */
export const AllMyCommentsContainer = () => {
  const query = useQuery(QUERY_COMMENTS_BY_USER, {
    fetchPolicy: 'cache-and-network',
  });
  const { showToast } = useContext(ToastContext);
  const { showPlace } = useShowPlace('AllMyComments');
  const remove = useDeleteComment();

  const onDeleted = ({ water, poi }: PlaceComment) => {
    showToast(<DefaultToast>Comment Removed</DefaultToast>, 3000);
    ampli.commentDeleted({
      comment_origin: 'more_tab',
      poi_id: poi?.id ?? null,
      poi_name: poi?.name ?? null,
      waterbody_id: water?.id ?? null,
      waterbody_name: water?.name,
    });
  };
  const goTo = ({ water, poi }: PlaceComment) =>
    showPlace(water?.uuid ? { waterUuid: water.uuid } : { poiId: poi?.id });

  return (
    <CommentList
      comments={query.data?.commentsByUser ?? []}
      query={query}
      emptyText="You have no comments"
      card={(comment) => (
        <FeedComment
          comment={comment}
          onDelete={() => void remove(comment, () => onDeleted(comment))}
          onLocationPress={() => void goTo(comment)}
        />
      )}
    />
  );
};
