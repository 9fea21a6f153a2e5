import { useQuery } from '@apollo/client/react';
import { wayTo } from '@libs/common/app/wayTo';
import { FETCH_COMMENTS } from '@libs/data-access/operations/comments';
import { Button } from '@libs/ui/Button';
import { IonIcon } from '@libs/ui/icons';
import { ListDivider, ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { MoreRow } from '@libs/ui/sheets/list/MoreRow';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { useState } from 'react';
import { Text, View } from 'react-native';

import type { CommentedPlace } from './CommentedPlace';
import { CommentForm } from './CommentForm';
import { CommunityFeedbackComment } from './CommunityFeedbackComment';

const SHOWN = 2;

interface Props {
  title: string;
  about: CommentedPlace;
  /** What the comment screens get besides. */
  screenParams: object;
  emptyTitle: string;
  emptyText: string;
}

/** What people say about a water or a place: the first comments, and the ways to the others and to a new one. */
export const CommentsSection = ({ title, about, screenParams, emptyTitle, emptyText }: Props) => {
  const openForm = wayTo('Comments');
  const openAll = wayTo('ShowAllComments');
  const [showsAll, setShowsAll] = useState(false);
  const [isWriting, setWriting] = useState(false);
  const { data, loading } = useQuery(FETCH_COMMENTS, { variables: about, fetchPolicy: 'cache-and-network' });
  const comments = data?.comments?.filter((comment) => !!comment) ?? [];
  const more = comments.length - SHOWN;
  const params = { ...about, ...screenParams };
  return (
    <View>
      <ListSection
        title={title}
        badge={comments.length || undefined}
        leftIcon={<SectionIcon tone="events" name="chatbubble" />}
        contentClassName=""
      >
        {isWriting ? (
          <CommentForm about={about} onClose={() => setWriting(false)} />
        ) : (
          <Button
            variant="subtle-01"
            size="medium"
            fullWidth
            accessibilityLabel="Leave a comment"
            onPress={() => (openForm ? openForm(params) : setWriting(true))}
          >
            <Button.Icon icon={(icon) => <IonIcon {...icon} name="chatbubble-outline" size={18} />} />
            <Button.Text>Leave a comment</Button.Text>
          </Button>
        )}
      </ListSection>
      {!loading && comments.length === 0 && (
        <View className="items-center gap-2 px-6 py-4">
          <View className="size-16 items-center justify-center rounded-full bg-background-neutral-02">
            <IonIcon name="chatbubbles-outline" size={32} className="text-text-neutral-03" />
          </View>
          <Text className="text-center font-primary-600 text-16 text-text-neutral-01">{emptyTitle}</Text>
          <Text className="text-center font-secondary-500 text-14 text-text-neutral-03">{emptyText}</Text>
        </View>
      )}
      <ListRows>
        {comments.slice(0, showsAll ? undefined : SHOWN).map((comment) => (
          <CommunityFeedbackComment key={comment.uuid} comment={comment} />
        ))}
      </ListRows>
      {(openAll ? more >= 0 : more > 0 && !showsAll) && (
        <>
          <ListDivider />
          <MoreRow
            label={more > 0 ? `+${more} More Comments` : 'See all comments'}
            onPress={() => (openAll ? openAll(params) : setShowsAll(true))}
          />
        </>
      )}
    </View>
  );
};
