import { askBefore } from '@libs/common/app/askBefore';
import { getRelativeTime } from '@libs/common/format/dates';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { reportComment } from '@libs/platform/services/commentReports';
import { CircleButton } from '@libs/ui/buttons/CircleButton';
import { useState } from 'react';
import { View } from 'react-native';

import { useUser } from '@/account/model/UserContext';
import type { PlaceComment } from '@/community/model/comments';
import { asPicture } from '@/community/model/posts';
import { Card } from '@/community/shared/Card';
import { Picture } from '@/community/shared/Picture';
import { Caption, Paragraph, Title } from '@/community/shared/texts';

import { CommentAvatar } from './CommentAvatar';
import { CommentActionSheet } from './commentMenus';
import { ReportCommentModal } from './ReportCommentModal';
import { useAuthor } from './useAuthor';
import { useDeleteComment, useIsOwn } from './useComments';

interface Props {
  comment: PlaceComment;
  /** Tells analytics from where the author's profile was opened. */
  source: 'waterbody_comment' | 'poi_comment';
}

/** What somebody has said about a water or a place, in its drawer. */
export const CommunityFeedbackComment = ({ comment, source }: Props) => {
  const { appUser } = useUser();
  const author = useAuthor(comment, source);
  const isOwn = useIsOwn();
  const remove = useDeleteComment();
  const [isMenuOpen, setMenuOpen] = useState(false);
  const [isReporting, setReporting] = useState(false);
  const image = asPicture(comment.image);

  const askToDelete = () =>
    askBefore(
      'Delete Comment',
      'Are you sure you want to delete this comment? This cannot be undone.',
      'Delete',
      () => void remove(comment),
    );
  const report = async (reason: string, details: string) => {
    await reportComment({ commentUuid: comment.uuid, reason, details, reporterUuid: appUser?.uuid });
    void showAlert(
      'Report Submitted',
      "Thank you for helping keep our community safe. We'll review this comment shortly.",
    );
  };

  return (
    <View className="flex-row items-start gap-3 py-3">
      <Card {...author.link}>
        <CommentAvatar {...author} spokenName={author.name} />
      </Card>
      <View className="flex-1 gap-1">
        <View className="flex-row items-center gap-2">
          <Card {...author.link} className="shrink">
            <Title>{author.name}</Title>
          </Card>
          <Caption className="grow text-12">{getRelativeTime(comment.createdOn) || 'recently'}</Caption>
          <CircleButton
            icon="ellipsis"
            accessibilityLabel="Comment options"
            hitSlop={24}
            onPress={() => setMenuOpen(true)}
          />
        </View>
        {!!comment.comment?.trim() && <Paragraph>{comment.comment}</Paragraph>}
        {image && <Picture uri={image} icon="image" className="mt-1 h-48 w-full rounded-xl" />}
      </View>
      <CommentActionSheet
        visible={isMenuOpen}
        onClose={() => setMenuOpen(false)}
        onReport={() => setReporting(true)}
        onDelete={isOwn(comment) ? askToDelete : undefined}
      />
      {isReporting && (
        <ReportCommentModal
          comment={{ comment: comment.comment, userName: comment.appUser?.userName }}
          onSubmit={report}
          onClose={() => setReporting(false)}
        />
      )}
    </View>
  );
};
