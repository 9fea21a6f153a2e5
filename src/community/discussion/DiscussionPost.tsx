import { formatShortName } from '@libs/common/format/texts';
import { CircleButton } from '@libs/ui/buttons/CircleButton';
import { useImageViewer } from '@libs/ui/media/useImageViewer';
import { MoreActionsSheet } from '@libs/ui/sheets/actionSheet/MoreActionsSheet';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { asPicture, formatPostAge, type Post } from '@/community/model/posts';
import { Card } from '@/community/shared/Card';
import { reportIssueAction } from '@/community/shared/FeedItemMenu';
import { PersonAvatar } from '@/community/shared/PersonRow';
import { Picture } from '@/community/shared/Picture';
import { deleteAction } from '@/community/shared/recordActions';
import { Caption, Paragraph, Title } from '@/community/shared/texts';

import { useDeletePost } from './useDeletePost';

/** A post as a card of its own, with a menu. No screen shows it: discussions list their posts as `PostRow`. */
export const DiscussionPost = ({ item, onDeleted }: { item: Post; onDeleted?: () => void }) => {
  const navigation = useNavigation();
  const viewImages = useImageViewer();
  const { remove } = useDeletePost(item, onDeleted);
  const [isMenuOpen, setMenuOpen] = useState(false);
  const author = formatShortName(item.appUser);
  const uuid = item.appUser?.uuid;
  const image = asPicture(item.image);
  return (
    <View className="w-full gap-2 rounded-2xl border border-border-neutral-04 p-3">
      <View className="flex-row items-center gap-2">
        <PersonAvatar person={item.appUser} size={28} short />
        <Card
          accessibilityLabel={`View ${author}'s profile`}
          disabled={!uuid}
          onPress={() => uuid && navigation.navigate('PublicProfile', { uuid })}
          className="shrink"
        >
          <Title>{author}</Title>
        </Card>
        <Caption className="grow">{formatPostAge(item.createdOn)}</Caption>
        <CircleButton icon="ellipsis" accessibilityLabel="Post options" onPress={() => setMenuOpen(true)} />
      </View>
      {!!item.comment?.trim() && <Paragraph>{item.comment}</Paragraph>}
      {image && (
        <Card accessibilityLabel="View image" onPress={() => viewImages({ images: [image], selected: 0 })}>
          <Picture uri={image} icon="image" className="h-50 w-full rounded-xl" />
        </Card>
      )}
      <MoreActionsSheet
        visible={isMenuOpen}
        onClose={() => setMenuOpen(false)}
        actions={[
          ...(remove ? [{ ...deleteAction('post', remove), accessibilityLabel: 'Delete post' }] : []),
          reportIssueAction(),
        ]}
      />
    </View>
  );
};
