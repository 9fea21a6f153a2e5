import { askBefore } from '@libs/common/app/askBefore';
import { formatRelativeTimestamp } from '@libs/common/format/dates';
import { formatDisplayName } from '@libs/common/format/texts';
import { cn } from '@libs/ui/cn';
import { useImageViewer } from '@libs/ui/media/useImageViewer';
import { Pressable, Text, View } from 'react-native';

import { asPicture, type Post } from '@/community/model/posts';
import { Card } from '@/community/shared/Card';
import { PersonAvatar } from '@/community/shared/PersonRow';
import { Picture } from '@/community/shared/Picture';
import { Caption, Paragraph } from '@/community/shared/texts';

import { useDeletePost } from './useDeletePost';

interface Props {
  post: Post;
  /** For an author without any name. */
  fallbackName: string;
  onDeleted: () => void;
}

const LONG_PRESS_MS = 350;

/** A line of a discussion. A long press deletes the user's own. */
export const PostRow = ({ post, fallbackName, onDeleted }: Props) => {
  const viewImages = useImageViewer();
  const { remove, isDeleting } = useDeletePost(post, onDeleted);
  const name = formatDisplayName(post.appUser, fallbackName);
  const image = asPicture(post.image);
  const thumbnail = asPicture(post.thumbnailImage) ?? image;
  const longPress = {
    delayLongPress: LONG_PRESS_MS,
    onLongPress: remove && (() => askBefore('Delete comment', 'Delete this comment?', 'Delete', remove)),
  };
  const hint = remove && 'Long press to delete your own comment';
  const spoken = [`Comment by ${name}`, hint, post.comment].filter(Boolean).join('. ');
  return (
    <View className={cn('gap-2', isDeleting && 'opacity-40')}>
      <Pressable
        role="group"
        accessibilityLabel={spoken}
        accessibilityActions={remove && [{ name: 'delete', label: 'Delete' }]}
        onAccessibilityAction={longPress.onLongPress}
        {...longPress}
        className="flex-row items-start gap-2"
      >
        <PersonAvatar person={post.appUser} size={24} />
        <Paragraph className="flex-1 pt-0.5">
          <Text className="font-primary-700 text-text-neutral-01">{name}</Text>
          {!!post.comment?.trim() && ` ${post.comment}`}
        </Paragraph>
        <Caption className="pt-1 text-12">{formatRelativeTimestamp(post.createdOn)}</Caption>
      </Pressable>
      {thumbnail && (
        <Card
          accessibilityLabel="View photo full screen"
          {...longPress}
          onPress={() => viewImages({ images: [image ?? thumbnail], selected: 0 })}
          className="ml-8"
        >
          <Picture uri={thumbnail} icon="image" className="h-46 w-full rounded-xl" />
        </Card>
      )}
    </View>
  );
};
