import { FeedComment } from './commentCards';
import { CommentList } from './CommentList';
import { CommentsPage, useCommentedPlace } from './CommentsPage';
import { useComments, useDeleteOwn } from './useComments';

/** Everything that people say about a water or a place. */
export const ShowAllCommentsScreen = () => {
  const place = useCommentedPlace();
  const { comments, ...query } = useComments(place);
  const deleteOwn = useDeleteOwn(place);
  return (
    <CommentsPage title={`Comments on ${place.poiName || place.waterName || 'this location'}`}>
      <CommentList
        comments={comments}
        query={query}
        emptyText="No comments yet"
        card={(comment) => <FeedComment comment={comment} onDelete={deleteOwn(comment)} />}
      />
    </CommentsPage>
  );
};
