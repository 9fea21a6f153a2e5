import { getRelativeTime } from '@libs/common/format/dates';
import { CircleButton } from '@libs/ui/buttons/CircleButton';
import { ImageLoadingPlaceholder } from '@libs/ui/display/ImageLoadingPlaceholder';
import { MaterialIcon } from '@libs/ui/icons';
import { useImageViewer } from '@libs/ui/media/useImageViewer';
import { useState } from 'react';
import { View } from 'react-native';

import type { PlaceComment } from '@/community/model/comments';
import { asPicture } from '@/community/model/posts';
import { Card } from '@/community/shared/Card';
import { Picture } from '@/community/shared/Picture';
import { ShortenedText } from '@/community/shared/ShortenedText';
import { Caption, Paragraph, Title } from '@/community/shared/texts';
import { WaterTile } from '@/community/shared/WaterTile';

import { CommentAvatar } from './CommentAvatar';
import { CommentMenu } from './commentMenus';
import { useAuthor } from './useAuthor';

interface Props {
  comment: PlaceComment;
  /** Only when the user may delete it. */
  onDelete?: () => void;
}

const Options = ({ onDelete }: Pick<Props, 'onDelete'>) => {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <CircleButton
        icon="ellipsis"
        accessibilityLabel="Comment options"
        hitSlop={10}
        onPress={() => setOpen(true)}
      />
      <CommentMenu visible={isOpen} onClose={() => setOpen(false)} onDelete={onDelete} />
    </>
  );
};

const Photo = ({ image, thumbnail }: { image: string | null; thumbnail?: string | null }) => {
  const viewImages = useImageViewer();
  if (image === 'PLACEHOLDER') return <ImageLoadingPlaceholder height={250} />;
  const shown = asPicture(thumbnail || image);
  if (!shown) return null;
  return (
    <Card
      accessibilityLabel="View photo full screen"
      onPress={() => viewImages({ images: [asPicture(image) ?? shown], selected: 0 })}
    >
      <Picture uri={shown} icon="image" className="h-62.5 w-full rounded-xl" />
    </Card>
  );
};

/** A comment on the page of its own water or place. */
export const Comment = ({ comment, onDelete }: Props) => {
  const author = useAuthor(comment, 'comment');
  return (
    <View className="gap-2 py-3">
      <View className="flex-row items-center justify-between gap-3">
        <Card {...author.link} className="shrink flex-row items-center gap-3">
          <CommentAvatar {...author} userName={author.name} />
          <View className="shrink">
            <Title>{author.name}</Title>
            <Caption>{getRelativeTime(comment.createdOn)}</Caption>
          </View>
        </Card>
        <Options onDelete={onDelete} />
      </View>
      {!!comment.comment?.trim() && <Paragraph>{comment.comment}</Paragraph>}
      <Photo image={comment.image} />
    </View>
  );
};

const PlaceLine = ({
  comment: { water, poi },
  onPress,
}: Pick<Props, 'comment'> & { onPress?: () => void }) => {
  const name = poi?.name || water?.name;
  if (!name) return null;
  const className = 'flex-row items-center gap-1.5 self-start';
  const content = (
    <>
      {water ? <WaterTile /> : <MaterialIcon name="place" size={16} className="text-text-accent-01" />}
      <Caption className="shrink font-primary-600 text-text-accent-01">{name}</Caption>
    </>
  );
  return onPress ? (
    <Card accessibilityLabel={`Go to ${name}`} hitSlop={8} onPress={onPress} className={className}>
      {content}
    </Card>
  ) : (
    <View className={className}>{content}</View>
  );
};

/** A comment in a long list: it names its place, and keeps short. */
export const FeedComment = ({
  comment,
  onDelete,
  onLocationPress,
}: Props & { onLocationPress?: () => void }) => {
  const author = useAuthor(comment, 'feed_comment');
  return (
    <View className="gap-2 p-4">
      <View className="flex-row items-center gap-3">
        <Card {...author.link} className="flex-1 flex-row items-center gap-3">
          <CommentAvatar {...author} userName={author.name} size={44} />
          <Title className="shrink">{author.name}</Title>
        </Card>
        <Caption>{getRelativeTime(comment.createdOn)}</Caption>
        <Options onDelete={onDelete} />
      </View>
      <PlaceLine comment={comment} onPress={onLocationPress} />
      {!!comment.comment?.trim() && <ShortenedText more="Read More">{comment.comment}</ShortenedText>}
      <Photo image={comment.image} thumbnail={comment.thumbnailImage} />
    </View>
  );
};

export const CommentDivider = () => <View className="h-px bg-border-neutral-04" />;
