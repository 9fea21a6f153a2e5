import { CREATE_COMMENT, DELETE_COMMENT, FETCH_COMMENTS, UPDATE_COMMENT } from '../operations/comments';
import { expectedRecord } from './expectedRecord';
import { removeFromList } from './lists';
import { journalled } from './types';

/** The author of a comment that the server doesn't know yet. */
const NOBODY = -1;

export const CreateComment = journalled('COMMENT', CREATE_COMMENT, (client) => ({
  optimisticResponse: (variables) => ({
    createComment: expectedRecord(
      { client, mutation: CREATE_COMMENT, typename: 'Comment', variables },
      { defaults: { createdBy: NOBODY, createdOn: String(Date.now()), isEnabled: true } },
    ),
  }),
  update: (cache, { data }, { variables: { waterId, poiId } }) => {
    const created = data?.createComment;
    if (!created) return;
    cache.updateQuery({ query: FETCH_COMMENTS, variables: { waterId, poiId } }, (cached) => {
      const others = cached?.comments.filter(({ uuid }) => uuid !== created.uuid) ?? [];
      return { comments: [created, ...others] };
    });
  },
}));

/** It only brings the picture. */
export const UpdateComment = journalled('COMMENT', UPDATE_COMMENT);

export const DeleteComment = journalled('COMMENT', DELETE_COMMENT, () => ({
  optimisticResponse: () => ({ deleteComment: true }),
  update: (cache, _, { variables }) => {
    const uuid = String(variables.deleteCommentId);
    removeFromList(cache, 'comments', uuid);
    removeFromList(cache, 'commentsByUser', uuid);
  },
}));
