import { counted } from '@libs/common/format/texts';
import { ampli } from '@libs/data-access/ampli';
import { Button } from '@libs/ui/Button';
import { IonIcon, MaterialIcon } from '@libs/ui/icons';
import { useNavigation } from '@react-navigation/native';
import { Text, View } from 'react-native';

import { type CommentedPlace, placeProperties } from '@/community/model/comments';
import { Card } from '@/community/shared/Card';
import { Badge, EmptyState, Heading } from '@/community/shared/texts';

import { Comment } from './commentCards';
import { useComments, useDeleteOwn } from './useComments';

const SHOWN = 2;

export const CommentCountBadge = ({ count }: { count: number }) =>
  count > 0 ? <Badge>{counted(count, 'Comment')}</Badge> : null;

export const CommunityNotesIcon = () => (
  <View className="size-5 items-center justify-center rounded-sm bg-background-accent-04">
    <IonIcon name="chatbubble" size={12} className="text-text-accent-on-accent-04" />
  </View>
);

const CommentHeader = ({ commentCount }: { commentCount: number }) => (
  <View className="flex-row items-center gap-2">
    <CommunityNotesIcon />
    <View className="flex-1">
      <Heading title="Community Notes">
        <CommentCountBadge count={commentCount} />
      </Heading>
    </View>
  </View>
);

/** The first comments on the page of a water or a place. Its stack needs "Comments" and "ShowAllComments". */
export const CommentContainer = ({ hideTitle, ...place }: CommentedPlace & { hideTitle?: boolean }) => {
  const navigation = useNavigation();
  const { comments, loading } = useComments(place);
  const deleteOwn = useDeleteOwn(place);
  const showAll = () => {
    ampli.commentSeeAll({ ...placeProperties(place), water_name: place.waterName });
    navigation.navigate('ShowAllComments', place);
  };
  return (
    <View className="gap-3">
      {!hideTitle && <CommentHeader commentCount={comments.length} />}
      <Button
        fullWidth
        variant="subtle-01"
        accessibilityLabel="Leave a comment"
        onPress={() => navigation.navigate('Comments', place)}
      >
        <Button.Icon icon={(icon) => <MaterialIcon {...icon} name="add-a-photo" />} />
        <Button.Text>Leave a comment</Button.Text>
      </Button>
      {!loading && comments.length === 0 && !!place.poiId && (
        <NoCommentsYet title="Help others know what to expect.">
          No comments yet for this spot. If you've been here, share what paddlers should know about access,
          obstacles, signage, or anything useful.
        </NoCommentsYet>
      )}
      {comments.slice(0, SHOWN).map((comment) => (
        <Comment key={comment.uuid} comment={comment} onDelete={deleteOwn(comment)} />
      ))}
      {comments.length > 0 && (
        <Card accessibilityLabel="See all comments" onPress={showAll} className="self-center p-3">
          <Text className="font-primary-600 text-15 text-text-accent-01 underline">Show All Comments</Text>
        </Card>
      )}
    </View>
  );
};

export const NoCommentsYet = (texts: { title: string; children: string }) => (
  <EmptyState
    {...texts}
    icon={
      <View className="size-16 items-center justify-center rounded-full bg-background-neutral-02">
        <IonIcon name="chatbubbles-outline" size={32} className="text-text-neutral-03" />
      </View>
    }
  />
);
