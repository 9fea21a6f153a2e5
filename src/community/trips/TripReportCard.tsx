import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { ampli } from '@libs/data-access/ampli';
import { cn } from '@libs/ui/cn';
import { useNavigation } from '@react-navigation/native';
import { memo, useState } from 'react';
import { Pressable, View } from 'react-native';

import { FeedActions } from '@/community/feed/FeedActions';
import { FeedCardHeaderV2 } from '@/community/feed/FeedCardHeaderV2';
import { feedCard, feedCardDivider } from '@/community/feed/FeedList';
import type { TripReport } from '@/community/model/tripReports';
import { Card } from '@/community/shared/Card';
import { FeedItemMenu } from '@/community/shared/FeedItemMenu';
import { Title } from '@/community/shared/texts';
import { useReaction } from '@/community/shared/useReaction';
import { useShowPlace } from '@/community/shared/useShowPlace';
import { WaterTile } from '@/community/shared/WaterTile';

import { TripMedia } from './TripMedia';
import { TripStats } from './tripParts';

interface Props {
  item: TripReport;
  /** In place of opening the report. */
  onCommentPress?: () => void;
  /** On the report's own screen. */
  disableCardPress?: boolean;
  hideDivider?: boolean;
}

/** A trip that its author has shared. */
export const TripReportCard = memo(function TripReportCard({
  item,
  onCommentPress,
  disableCardPress,
  hideDivider,
}: Props) {
  const { authorUuid, userName, firstName, lastName, avatarUrl, closestWaterbodyId: waterId } = item;
  const journalEntryUuid = item.journalEntryUuid || item.uuid;
  const navigation = useNavigation();
  const { showPlace } = useShowPlace('TripReportCard');
  const [isMenuOpen, setMenuOpen] = useState(false);
  const { toggleReaction, ...likes } = useReaction({
    targetType: 'journal_entry',
    targetUuid: journalEntryUuid,
    initialHasReacted: item.hasReacted,
    initialReactionCount: item.reactionCount,
  });

  const author = { userName, firstName, lastName, avatarUrl };
  const open = () =>
    navigation.navigate('TripReportDetail', { journalEntryUuid, authorUuid, ...author, ...likes });
  const openProfile = (uuid: string) => {
    ampli.communityFeedProfileTapped({ profile_uuid: uuid, source: 'trip_report' });
    navigation.navigate('PublicProfile', { uuid });
  };
  const showWater = waterId ? () => void showPlace({ waterId }) : undefined;
  const start = item.routeGeom?.coordinates[0];
  const by = firstName && lastName ? `${firstName} ${lastName}` : userName || 'Paddler';
  const summary = (
    <>
      <TripStats trip={item} />
      {!!item.tripTitle && <Title className="px-4">{item.tripTitle}</Title>}
    </>
  );

  return (
    // All of it takes the tap. For screen readers only the summary does: a button would hide those within it.
    <Pressable
      testID="feed card"
      accessible={false}
      tabIndex={-1}
      onPress={disableCardPress ? undefined : open}
      className={cn(feedCard, !hideDivider && feedCardDivider, !disableCardPress && 'active:opacity-95')}
    >
      <FeedCardHeaderV2
        author={author}
        createdOn={item.createdOn}
        locationLabel={item.closestWaterbodyName}
        locationIcon={!!item.closestWaterbodyName && <WaterTile />}
        onProfilePress={authorUuid ? () => openProfile(authorUuid) : undefined}
        onLocationPress={showWater}
        onMenuPress={() => setMenuOpen(true)}
      />
      <TripMedia item={item} />
      {disableCardPress ? (
        <View className="gap-1">{summary}</View>
      ) : (
        <Card
          accessibilityLabel={`Trip report by ${by}: ${item.tripTitle ?? ''}. Tap to view details.`}
          onPress={open}
          className="gap-1"
        >
          {summary}
        </Card>
      )}
      <FeedActions
        {...likes}
        commentCount={item.commentCount ?? 0}
        onToggleReaction={toggleReaction}
        onCommentPress={onCommentPress ?? open}
        onMapPress={showWater ?? (start && (() => navigateToDashboardMap({ flyToCoords: start })))}
      />
      <FeedItemMenu visible={isMenuOpen} onClose={() => setMenuOpen(false)} />
    </Pressable>
  );
});
