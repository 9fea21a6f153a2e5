import { ampli } from '@libs/data-access/ampli';
import { Awaited, type AwaitedQuery } from '@libs/ui/display/Awaited';
import { FlatList, View } from 'react-native';

import { useOwnRecords } from '@/profile/data/ownRecords';
import { type RecentActivityItem, useRecentActivity } from '@/profile/data/recentActivity';
import { useEndSpace } from '@/profile/parts/Page';
import { useOnce } from '@/profile/parts/useOnce';

import { ActivityRow } from './ActivityRow';

const Line = () => <View className="mx-4 h-px bg-border-neutral-04" />;

const RecentActivityScreenView = ({ items, query }: { items: RecentActivityItem[]; query: AwaitedQuery }) => (
  <FlatList
    tabIndex={0}
    data={items}
    keyExtractor={({ type, id }) => `${type}-${id}`}
    renderItem={({ item }) => <ActivityRow item={item} isDetailed />}
    ItemSeparatorComponent={Line}
    ListEmptyComponent={
      <Awaited what="your activity" query={query}>
        No activity yet. Your comments, routes, and waypoints will appear here.
      </Awaited>
    }
    contentContainerStyle={useEndSpace(16)}
  />
);

export const RecentActivityScreenContainer = () => {
  const { query, ...records } = useOwnRecords();
  const items = useRecentActivity(records, 100);
  useOnce(items.length > 0, () => ampli.recentActivityViewed({ item_count: items.length }));
  return <RecentActivityScreenView items={items} query={query} />;
};
