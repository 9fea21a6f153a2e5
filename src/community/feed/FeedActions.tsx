import { counted } from '@libs/common/format/texts';
import { cn } from '@libs/ui/cn';
import { FontAwesome, type FontAwesomeName } from '@libs/ui/icons';
import { Text, View } from 'react-native';

import { Card } from '@/community/shared/Card';
import { Caption } from '@/community/shared/texts';

interface ActionProps {
  icon: FontAwesomeName;
  accessibilityLabel: string;
  onPress: () => void;
  count?: number;
  isOn?: boolean;
  disabled?: boolean;
}

const Action = ({ icon, count = 0, isOn, ...press }: ActionProps) => (
  <Card
    {...press}
    hitSlop={{ top: 12, bottom: 12, left: 8, right: 8 }}
    className="flex-row items-center gap-1"
  >
    <FontAwesome
      name={icon}
      iconStyle={isOn ? 'solid' : 'regular'}
      size={20}
      className={isOn ? 'text-icon-accent-01' : 'text-icon-neutral-02'}
    />
    {count > 0 && <Caption className="text-14">{count}</Caption>}
  </Card>
);

interface Props {
  hasReacted?: boolean;
  reactionCount?: number;
  commentCount?: number;
  mapDisabled?: boolean;
  showDivider?: boolean;
  /** Each button is there only with its action. */
  onToggleReaction?: () => void;
  onCommentPress?: () => void;
  onMapPress?: () => void;
}

export const FeedActionBar = ({
  showDivider = true,
  onToggleReaction,
  onCommentPress,
  onMapPress,
  ...bar
}: Props) => (
  <View
    className={cn('mx-4 flex-row justify-between', showDivider && 'border-b border-border-neutral-04 pb-3')}
  >
    <View className="flex-row gap-4">
      {onToggleReaction && (
        <Action
          icon="heart"
          accessibilityLabel={bar.hasReacted ? 'Unlike post' : 'Like post'}
          isOn={bar.hasReacted}
          count={bar.reactionCount}
          onPress={onToggleReaction}
        />
      )}
      {onCommentPress && (
        <Action
          icon="comment"
          accessibilityLabel="View comments"
          count={bar.commentCount}
          onPress={onCommentPress}
        />
      )}
    </View>
    {onMapPress && (
      <Action
        icon="map-location-dot"
        accessibilityLabel="View on map"
        disabled={bar.mapDisabled}
        onPress={onMapPress}
      />
    )}
  </View>
);

const LikedByLine = ({ count }: { count: number }) =>
  count > 0 ? (
    <Caption className="px-4 text-12 text-text-neutral-02">
      Liked by <Text className="font-primary-700">{counted(count, 'paddler')}</Text>
    </Caption>
  ) : null;

const CommentsPill = ({ count, onPress }: { count: number; onPress?: () => void }) =>
  count > 0 ? (
    <Card
      accessibilityRole={onPress ? 'button' : undefined}
      accessibilityLabel={`${counted(count, 'comment')}${onPress ? ', view all' : ''}`}
      disabled={!onPress}
      hitSlop={8}
      onPress={onPress}
      className="ml-4 h-7 justify-center self-start rounded-full border border-border-neutral-02 bg-background-neutral-03 px-3"
    >
      <Text className="font-primary-600 text-12 text-text-accent-03">{counted(count, 'comment')}</Text>
    </Card>
  ) : null;

/** The foot of a card that can be liked: its buttons, and what others have made of it. */
export const FeedActions = (props: Omit<Props, 'showDivider'>) => {
  const { reactionCount = 0, commentCount = 0, onCommentPress } = props;
  return (
    <View className="gap-2">
      <FeedActionBar {...props} showDivider={reactionCount > 0 || commentCount > 0} />
      <LikedByLine count={reactionCount} />
      <CommentsPill count={commentCount} onPress={onCommentPress} />
    </View>
  );
};
