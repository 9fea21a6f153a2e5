import { navigateToProfile } from '@libs/common/app/navigateToProfile';
import { formatDisplayName } from '@libs/common/format/texts';
import { useUnits } from '@libs/common/units/useUnits';
import { FontAwesome, type FontAwesomeName } from '@libs/ui/icons';
import { useNavigation } from '@react-navigation/native';
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import type { FollowingActivityItem } from '@/community/model/feed';
import { asPicture } from '@/community/model/posts';
import { shortDistance } from '@/community/model/tripStats';
import { Card } from '@/community/shared/Card';
import { Picture } from '@/community/shared/Picture';
import { Caption, Paragraph, Title } from '@/community/shared/texts';
import { useShowPlace } from '@/community/shared/useShowPlace';

import { FeedActionBar } from './FeedActions';
import { FeedCardHeaderV2 } from './FeedCardHeaderV2';
import { feedCard, feedCardDivider } from './FeedList';

interface BoxProps {
  icon: FontAwesomeName;
  title: string;
  /** Of icon and title. */
  colour?: string;
  place?: string | null;
  onPlacePress: () => void;
  children: ReactNode;
}

const Box = ({ icon, title, colour, place, onPlacePress, children }: BoxProps) => (
  <View className="mx-4 gap-1.5 rounded-xl border border-border-neutral-04 bg-background-neutral-02 p-3">
    <View className="flex-row items-center gap-2">
      <FontAwesome name={icon} size={14} className={colour} />
      <Title className={`shrink ${colour ?? ''}`}>{title}</Title>
    </View>
    {children}
    {!!place && (
      <Card accessibilityLabel={`Navigate to ${place} on map`} hitSlop={10} onPress={onPlacePress}>
        <Caption className="font-primary-600 text-text-accent-01">{place}</Caption>
      </Card>
    )}
  </View>
);

/** A route, a hazard or a comment of somebody whom the user follows. Kinds that are new show as comments. */
export const ActivityCard = memo(function ActivityCard({ item }: { item: FollowingActivityItem }) {
  const navigation = useNavigation();
  const { system } = useUnits();
  const { showPlace } = useShowPlace('FollowingActivityFeed');
  const { contentType, authorUuid: uuid, text } = item;
  const isComment = contentType !== 'route' && contentType !== 'hazard';
  const place = [item.poiName, item.waterName].filter(Boolean).join(' · ');
  const openPlace = () => void showPlace(item);
  const onMapPress = isComment && (item.poiId || item.waterUuid || item.waterId) ? openPlace : undefined;
  const picture = asPicture(item.thumbnailImage || item.image);
  const length = !!item.routeDistance && shortDistance(item.routeDistance, system, 1);
  const known = { prefetchedName: formatDisplayName(item, ''), prefetchedAvatarUrl: item.avatarUrl };
  return (
    <View testID="feed card" className={`${feedCard} ${feedCardDivider}`}>
      <FeedCardHeaderV2
        author={item}
        createdOn={item.createdOn}
        locationLabel={isComment ? place : undefined}
        onLocationPress={onMapPress}
        onProfilePress={
          uuid ? () => navigateToProfile(navigation, { uuid, ...known }, 'following_activity') : undefined
        }
      />
      {contentType === 'route' && (
        <Box
          icon="route"
          title={item.routeTitle || 'Completed a route'}
          place={item.waterName}
          onPlacePress={openPlace}
        >
          {length && <Paragraph>{`${length.value} ${length.unit}`}</Paragraph>}
        </Box>
      )}
      {contentType === 'hazard' && (
        <Box
          icon="triangle-exclamation"
          title="Reported a hazard"
          colour="text-text-danger-01"
          place={place}
          onPlacePress={openPlace}
        >
          {!!text && <Paragraph>{text}</Paragraph>}
        </Box>
      )}
      {isComment && !!text?.trim() && (
        <Paragraph className="px-4 font-secondary-600 text-13 text-text-neutral-01">{text}</Paragraph>
      )}
      {isComment && picture && <Picture uri={picture} icon="image" className="mr-6 ml-4 h-46 rounded-xl" />}
      {onMapPress && <FeedActionBar showDivider={false} onMapPress={onMapPress} />}
    </View>
  );
});
