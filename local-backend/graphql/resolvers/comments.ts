/*
 * Serves comments on waters and places, and lets their authors write, change and delete them.
 * postFields finds the author, water, place, group and event behind a comment when a query asks
 * for them; the community feed spreads the same resolvers into its own items. Lists go out newest
 * first.
 */
import type { Resolvers } from '../../generated/resolvers';
import { signedUpload } from '../../uploads/uploads';
import { type Comment, comments as all, writeComment } from '../data/comments';
import { newestFirst } from '../data/dates';
import { events } from '../data/events';
import { paddleGroups } from '../data/paddleGroups';
import { asSeenBy, ownerOf } from '../data/people';
import { placeById } from '../data/places';
import type { User } from '../data/users';
import { waterById } from '../data/waters';

/**
 * An author held on the comment itself goes before the owner of the record.
 */
const authorOf = (comment: Comment) => comment.author ?? ownerOf(comment);

/** What a comment belongs to; entries of the community's feed have the same. */
export const postFields = {
  createdBy: (comment: Comment) => authorOf(comment)?.id,
  appUser: authorOf,
  water: ({ waterId }: Comment) => waterById(waterId),
  poi: ({ poiId }: Comment) => placeById(poiId),
  paddleGroup: ({ groupUuid }: Comment) => paddleGroups.find(groupUuid),
  event: ({ eventUuid }: Comment) => events.find(eventUuid),
};

export const comments: Resolvers = {
  Query: {
    // With both ids, a comment on either one is listed; with neither, all comments are.
    comments: (_, { waterId, poiId }) =>
      newestFirst(
        all
          .all()
          .filter((comment) =>
            waterId || poiId
              ? (!!waterId && comment.waterId === waterId) || (!!poiId && comment.poiId === poiId)
              : true,
          ),
      ),
    commentsByUser: (_, __, { me }) => newestFirst(all.of(me())),
  },
  Comment: postFields,
  UserSummary: {
    // The region passes through asSeenBy, so a summary shows no more of it than this viewer may
    // see.
    homeRegion: (user, _, { user: viewer }) => asSeenBy(viewer, user as User).homeRegion,
  },
  Mutation: {
    createComment: (_, sent, { me }) => writeComment(me(), sent),
    // A null comment is turned into undefined, while a null image is passed on as null.
    updateComment: (_, { uuid, comment, image }, { me }) =>
      all.change(me(), uuid, { comment: comment ?? undefined, image }),
    // Answers false when nothing was removed, as for another user's comment, where updateComment
    // throws.
    deleteComment: (_, { uuid }, { me }) => all.removeAll(me(), [uuid]).length > 0,
    generateCommentSignedUploadUrl(_, __, { me, origin }) {
      // Called for its refusal alone: without a user, no upload address is handed out.
      me();
      return signedUpload(origin);
    },
  },
};
