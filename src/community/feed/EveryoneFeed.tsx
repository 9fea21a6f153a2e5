import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { Awaited } from '@libs/ui/display/Awaited';
import { MaterialCommunityIcon } from '@libs/ui/icons';
import type { ReactElement } from 'react';
import { View } from 'react-native';

import { type FeedItem, isTripReport } from '@/community/model/feed';
import { EmptyState } from '@/community/shared/texts';
import { TripReportCard } from '@/community/trips/TripReportCard';

import { CommunityFeedItem } from './CommunityFeedItem';
import { FeedList } from './FeedList';
import type { useCommunityFeed } from './useCommunityFeed';

const EmptyCommunityState = () => (
  <EmptyState
    icon={<MaterialCommunityIcon name="account-group" size={80} className="mt-6 text-icon-neutral-03" />}
    title="No comments here yet."
  >
    Looks like no one has shared anything in this area yet. Know something about a boat ramp, hazard, or
    stretch of river nearby? Share it and help other paddlers out.
  </EmptyState>
);

const Bar = ({ width }: { width: string }) => (
  <View className={`h-3 rounded-full bg-background-neutral-03 ${width}`} />
);

const SkeletonCard = () => (
  <View className="gap-3 p-4">
    <View className="flex-row items-center gap-3">
      <View className="size-10 rounded-full bg-background-neutral-03" />
      <View className="flex-1 gap-2">
        <Bar width="w-1/3" />
        <Bar width="w-1/4" />
      </View>
    </View>
    <Bar width="w-full" />
    <Bar width="w-5/6" />
  </View>
);

const CommunityFeedSkeleton = ({ count = 5 }: { count?: number }) => (
  <View accessible role="progressbar" accessibilityLabel="Loading community feed">
    {Array.from({ length: count }, (_, index) => (
      <SkeletonCard key={index} />
    ))}
  </View>
);

const renderItem = ({ item }: { item: FeedItem }) =>
  isTripReport(item) ? <TripReportCard item={item} /> : <CommunityFeedItem item={item} />;

type Feed = ReturnType<typeof useCommunityFeed>;

const NoEntries = ({ feed: { items, query } }: { feed: Feed }) => {
  if (useIsOnline() && query.loading) return items ? null : <CommunityFeedSkeleton />;
  return (
    <Awaited
      what="the feed"
      query={{ ...query, data: items }}
      failedText="Unable to load community feed. Please try again later."
    >
      <EmptyCommunityState />
    </Awaited>
  );
};

export const EveryoneFeed = ({ feed, header }: { feed: Feed; header: ReactElement }) => {
  const { query: _, ...list } = feed;
  return <FeedList {...list} renderItem={renderItem} header={header} empty={<NoEntries feed={feed} />} />;
};
