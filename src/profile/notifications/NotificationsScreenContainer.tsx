import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { NO_COMMUNITY, useCommunity } from '@libs/common/app/useCommunity';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { Awaited } from '@libs/ui/display/Awaited';
import { PullToRefresh } from '@libs/ui/display/PullToRefresh';
import { Spinner } from '@libs/ui/display/Spinner';
import type { Destination } from '@libs/ui/navigation/routes';
import { useTell } from '@libs/ui/toasts/useTell';
import { FontAwesome } from '@libs/ui/UiKit';
import { FlatList, Text } from 'react-native';

import { Centered, Hint, useEndSpace } from '@/profile/parts/Page';

import { NotificationItem } from './NotificationItem';
import { notificationTarget } from './notificationTarget';
import { type Notification, useNotifications } from './useNotifications';

const NoNotifications = () => (
  <Centered>
    <FontAwesome name="bell" iconStyle="regular" size={48} className="text-icon-neutral-03" />
    <Text className="font-primary-600 text-18 text-text-neutral-01">No notifications yet</Text>
    <Hint className="text-center">You'll be notified about hazards reported on your saved waters.</Hint>
  </Centered>
);

interface Props extends ReturnType<typeof useNotifications> {
  onNotificationPress: (notification: Notification) => void;
}

const NotificationsScreenView = ({ notifications, query, hasMore, paging, onNotificationPress }: Props) => {
  const hasRows = notifications.length > 0;
  const isOnline = useIsOnline();
  return (
    <FlatList
      data={notifications}
      keyExtractor={({ uuid }) => uuid}
      renderItem={({ item }) => <NotificationItem notification={item} onPress={onNotificationPress} />}
      ListEmptyComponent={
        <Awaited what="your notifications" query={query}>
          <NoNotifications />
        </Awaited>
      }
      ListFooterComponent={hasMore && hasRows && isOnline ? <Spinner className="p-8" /> : null}
      refreshControl={<PullToRefresh onRefresh={() => query.refetch()} />}
      {...paging}
      contentContainerStyle={useEndSpace(0)}
    />
  );
};

export const NotificationsScreenContainer = () => {
  const openInCommunity = useCommunity();
  const { problem } = useTell();
  const follow = ({ deepLink }: Notification) => {
    const target = notificationTarget(deepLink);
    if (target?.screen === 'Map') navigateToDashboardMap(target.params);
    else if (target && openInCommunity)
      openInCommunity(...([target.screen, target.params] as Destination<TabScreens['Community']>));
    else if (target) problem(NO_COMMUNITY);
  };
  return <NotificationsScreenView {...useNotifications()} onNotificationPress={follow} />;
};
