import { useApolloClient, useQuery } from '@apollo/client/react';
import type { GetNotificationsQuery } from '@libs/data-access/generated/graphql';
import {
  GET_NOTIFICATIONS,
  GET_UNREAD_NOTIFICATION_COUNT,
  MARK_ALL_NOTIFICATIONS_READ,
} from '@libs/data-access/operations/notifications';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { usePaging, withoutRepeats } from '@/community/model/paging';

export type Notification = GetNotificationsQuery['notifications']['items'][number];

const limit = 30;
/** Time to see which ones are new. */
const readAfter = 1000;

/** The user's notifications, page by page. Looking at them marks them all read. */
export const useNotifications = () => {
  const client = useApolloClient();
  const query = useQuery(GET_NOTIFICATIONS, {
    variables: { limit, offset: 0 },
    fetchPolicy: 'cache-and-network',
    // Or else each page that is joined to the first would have that fetched again.
    nextFetchPolicy: 'cache-first',
  });
  const { data, refetch } = query;

  useFocusEffect(
    useCallback(() => {
      let isLooking = true;
      let timer: ReturnType<typeof setTimeout> | undefined;
      const markAllRead = () =>
        client
          .mutate({
            mutation: MARK_ALL_NOTIFICATIONS_READ,
            refetchQueries: [{ query: GET_UNREAD_NOTIFICATION_COUNT }],
          })
          .then(() => (isLooking ? refetch() : undefined))
          .catch((error) => console.error('markAllNotificationsRead failed:', error.message));
      refetch().then(
        (answer) => {
          // Only after the server's list: that of the last visit lacks the very ones that are new.
          if (isLooking && answer.data?.notifications.items.length)
            timer = setTimeout(markAllRead, readAfter);
          return undefined;
        },
        (error) => isLooking && console.error('Initial notifications refetch failed:', error.message),
      );
      return () => {
        isLooking = false;
        clearTimeout(timer);
      };
    }, [client, refetch]),
  );

  return {
    notifications: withoutRepeats(data?.notifications.items),
    query,
    hasMore: !!data?.notifications.hasMore,
    paging: usePaging(query, 'notifications'),
  };
};
