import {
  clickContentCard,
  type ContentCard,
  logContentCardImpression,
} from '@libs/platform/services/messaging';
import { cn } from '@libs/ui/cn';
import { CachedImage } from '@libs/ui/display/CachedImage';
import { FontAwesome } from '@libs/ui/icons';
import { Text } from '@libs/ui/Text';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { useFocusEffect } from '@react-navigation/native';
import { Fragment, useCallback } from 'react';
import { Pressable, View } from 'react-native';

import { type ContentCardFeed, ContentCardFeedTypes, useBrazeContentCards } from './useBrazeContentCards';

interface Layout {
  box: string;
  /** Between the title and the link. */
  middle: ('picture' | 'description')[];
  hasLock: boolean;
}

const basic: Layout = {
  box: 'mb-4 min-h-60 w-full rounded-xl',
  middle: ['description', 'picture'],
  hasLock: true,
};
const layouts: Record<string, Layout> = {
  [ContentCardFeedTypes.ExploreList]: {
    box: 'mb-4 min-h-60 w-full',
    middle: ['picture', 'description'],
    hasLock: false,
  },
  [ContentCardFeedTypes.MyWatersList]: {
    box: 'min-h-50 w-[85%] self-center rounded-xl',
    middle: ['picture', 'description'],
    hasLock: true,
  },
};

interface Props {
  card?: ContentCard;
  showLockIcon?: boolean;
}

/** A campaign's card. It counts as seen each time that its screen is. */
export const BrazeContentCard = ({ card, showLockIcon = false }: Props) => {
  const { colors, dropShadow } = useStyledTheme();
  const id = card?.id;
  useFocusEffect(
    useCallback(() => {
      if (id) logContentCardImpression(id);
    }, [id]),
  );
  if (!card || card.isControl) return null;

  const { title, cardDescription, image, domain, extras } = card;
  const { box, middle, hasLock } = layouts[extras?.feed_type ?? ''] ?? basic;
  const parts = {
    picture: !!image && (
      <CachedImage
        source={image}
        contentFit="cover"
        style={{ width: '100%', aspectRatio: 1, borderRadius: 8 }}
      />
    ),
    description: !!cardDescription && <Text color="light">{cardDescription}</Text>,
  };
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => clickContentCard(card.id)}
      className={cn('justify-between gap-3 p-4 active:opacity-80', box)}
      style={[{ backgroundColor: colors.dashboardInactive }, dropShadow[0]]}
    >
      <View className="flex-row items-center justify-between gap-2">
        <Text type="h2" color="light" numberOfLines={2}>
          {title}
        </Text>
        {hasLock && showLockIcon && <FontAwesome name="lock" size={36} color={colors.primary} />}
      </View>
      {middle.map((name) => (
        <Fragment key={name}>{parts[name]}</Fragment>
      ))}
      {!!domain && (
        // A press on it is one on the card.
        <View
          className="min-h-13 justify-center rounded-lg px-3"
          style={{ backgroundColor: colors.tertiary }}
        >
          <Text type="h3" bold center color="alwaysDark">
            {domain}
          </Text>
        </View>
      )}
    </Pressable>
  );
};

interface FeedProps extends Pick<Props, 'showLockIcon'> {
  feed: ContentCardFeed;
  className?: string;
}

/** All cards of a feed, one under another. Without any it takes no room. */
export const ContentCards = ({ feed, showLockIcon, className }: FeedProps) => {
  const cards = useBrazeContentCards(feed);
  return (
    cards.length > 0 && (
      <View className={cn('w-full gap-3', className)}>
        {cards.map((card) => (
          <BrazeContentCard key={card.id} card={card} showLockIcon={showLockIcon} />
        ))}
      </View>
    )
  );
};
