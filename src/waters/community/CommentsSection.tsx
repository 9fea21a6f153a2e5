import { navigate } from '@libs/common/app/navigationRef';
import { Button } from '@libs/ui/Button';
import { IonIcon } from '@libs/ui/icons';
import { ListDivider, ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { MoreRow } from '@libs/ui/sheets/list/MoreRow';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { View } from 'react-native';

import { CommunityFeedbackComment, NoCommentsYet, useComments } from '@/community';
import type { CommentedPlace } from '@/community/model/comments';

const SHOWN = 2;

interface Props {
  title: string;
  about: { waterId: number } | { poiId: number };
  /** What the comment screens get besides. */
  screenParams: CommentedPlace;
  emptyTitle: string;
  emptyText: string;
}

/** What people say about a water or a place: the first comments, and the ways to the others and to a new one. */
export const CommentsSection = ({ title, about, screenParams, emptyTitle, emptyText }: Props) => {
  const { comments, loading, error } = useComments(about);
  const more = comments.length - SHOWN;
  const params = { ...about, ...screenParams };
  const source = 'waterId' in about ? 'waterbody_comment' : 'poi_comment';
  return (
    <View>
      <ListSection
        title={title}
        badge={comments.length || undefined}
        leftIcon={<SectionIcon tone="events" name="chatbubble" />}
        contentClassName=""
      >
        <Button
          variant="subtle-01"
          size="medium"
          fullWidth
          accessibilityLabel="Leave a comment"
          onPress={() => navigate('Comments', params)}
        >
          <Button.Icon icon={(icon) => <IonIcon {...icon} name="chatbubble-outline" size={18} />} />
          <Button.Text>Leave a comment</Button.Text>
        </Button>
      </ListSection>
      {!loading && !error && comments.length === 0 && (
        <NoCommentsYet title={emptyTitle}>{emptyText}</NoCommentsYet>
      )}
      <ListRows>
        {comments.slice(0, SHOWN).map((comment) => (
          <CommunityFeedbackComment key={comment.uuid} comment={comment} source={source} />
        ))}
      </ListRows>
      {more >= 0 && (
        <>
          <ListDivider />
          <MoreRow
            label={more > 0 ? `+${more} More Comments` : 'See all comments'}
            onPress={() => navigate('ShowAllComments', params)}
          />
        </>
      )}
    </View>
  );
};
