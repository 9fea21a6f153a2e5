import { useQuery } from '@apollo/client/react';
import { GET_FOLLOWING_ACTIVITY } from '@libs/data-access/operations/follows';
import { Awaited } from '@libs/ui/display/Awaited';
import type { ReactElement } from 'react';

import { type FollowingActivityItem, isTripReport } from '@/community/model/feed';
import { usePaging } from '@/community/model/paging';
import { TripReportCard } from '@/community/trips/TripReportCard';

import { ActivityCard } from './ActivityCard';
import { FeedList } from './FeedList';
import { useRenewAfter } from './useRenewAfter';

const renderItem = ({ item }: { item: FollowingActivityItem }) =>
  isTripReport(item) ? <TripReportCard item={item} /> : <ActivityCard item={item} />;

/** What changes who is in the list, or what a card counts. */
const writes = ['FollowUser', 'UnfollowUser', 'CreateTripReportComment'];

/** What the people whom the user follows have done lately. It asks only while it is drawn. */
export const FollowingActivityFeed = ({ header }: { header?: ReactElement }) => {
  const query = useQuery(GET_FOLLOWING_ACTIVITY, {
    variables: { limit: 20, offset: 0 },
    fetchPolicy: 'cache-and-network',
  });
  useRenewAfter(writes, GET_FOLLOWING_ACTIVITY, query, 'followingActivity');
  return (
    <FeedList
      {...usePaging(query, 'followingActivity')}
      items={query.data?.followingActivity.items}
      renderItem={renderItem}
      header={header}
      empty={
        <Awaited
          what="the activity"
          query={query}
          failedText="Unable to load activity right now. Pull to refresh and try again."
        >
          No activity from paddlers you follow yet. Follow some paddlers to see their activity here.
        </Awaited>
      }
      loading={query.loading}
      onRefresh={() => query.refetch()}
    />
  );
};
