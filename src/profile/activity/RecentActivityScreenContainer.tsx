import { ampli } from '@libs/data-access/ampli';
import { FlatList, View } from 'react-native';

import { type RecentActivityItem, useRecentActivity } from '@/profile/data/recentActivity';
import { Notice, useEndSpace } from '@/profile/parts/Page';
import { useOnce } from '@/profile/parts/useOnce';

import { ActivityRow } from './ActivityRow';

const Line = () => <View className="mx-4 h-px bg-border-neutral-04" />;

const RecentActivityScreenView = ({ items }: { items: RecentActivityItem[] }) => (
  <FlatList
    data={items}
    keyExtractor={({ type, id }) => `${type}-${id}`}
    renderItem={({ item }) => <ActivityRow item={item} isDetailed />}
    ItemSeparatorComponent={Line}
    ListEmptyComponent={
      <Notice>No activity yet. Your comments, routes, and waypoints will appear here.</Notice>
    }
    contentContainerStyle={useEndSpace(16)}
  />
);

export const RecentActivityScreenContainer = () => {
  const items = useRecentActivity(100);
  useOnce(items.length > 0, () => ampli.recentActivityViewed({ item_count: items.length }));
  return <RecentActivityScreenView items={items} />;
};
