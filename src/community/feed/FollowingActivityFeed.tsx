import { useQuery } from '@apollo/client/react';
import { GET_FOLLOWING_ACTIVITY } from '@libs/data-access/operations/follows';
import type { ReactElement } from 'react';

import { type FollowingActivityItem, isTripReport } from '@/community/model/feed';
import { usePaging } from '@/community/model/paging';
import { ListLoading } from '@/community/shared/Spinner';
import { EmptyText } from '@/community/shared/texts';
import { TripReportCard } from '@/community/trips/TripReportCard';

import { ActivityCard } from './ActivityCard';
import { FeedList } from './FeedList';

const renderItem = ({ item }: { item: FollowingActivityItem }) =>
  isTripReport(item) ? <TripReportCard item={item} /> : <ActivityCard item={item} />;

/** What the people whom the user follows have done lately. It asks only while it is drawn. */
export const FollowingActivityFeed = ({ header }: { header?: ReactElement }) => {
  const query = useQuery(GET_FOLLOWING_ACTIVITY, {
    variables: { limit: 20, offset: 0 },
    fetchPolicy: 'cache-and-network',
  });
  const { data, loading, error, refetch } = query;
  const notice = error
    ? 'Unable to load activity right now. Pull to refresh and try again.'
    : 'No activity from paddlers you follow yet. Follow some paddlers to see their activity here.';
  return (
    <FeedList
      {...usePaging(query, 'followingActivity')}
      items={data?.followingActivity.items}
      renderItem={renderItem}
      header={header}
      empty={loading ? <ListLoading what="activity" size="large" /> : <EmptyText>{notice}</EmptyText>}
      loading={loading}
      onRefresh={() => refetch()}
    />
  );
};
