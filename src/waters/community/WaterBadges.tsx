import { useQuery } from '@apollo/client/react';
import { navigate } from '@libs/common/app/navigationRef';
import { counted } from '@libs/common/format/texts';
import { GET_EVENTS_FOR_WATER } from '@libs/data-access/operations/events';
import { GET_WATER_COMMUNITY_STATS } from '@libs/data-access/operations/follows';
import { GET_PADDLE_GROUPS_FOR_WATER } from '@libs/data-access/operations/paddleGroups';
import { useTabNavigation } from '@libs/ui/sheets/tabbed/TabNavigation';
import { ScrollView } from 'react-native';

import { CommunityBadge } from './CommunityBadge';

const fetchPolicy = 'cache-and-network';
/** The badges count no further. */
const limit = 10;

/** What people have contributed to a water; each badge leads to it. */
export const WaterBadges = ({ waterId, waterName }: { waterId: number; waterName: string }) => {
  const { openTab } = useTabNavigation();
  const variables = { waterId };
  const community = useQuery(GET_WATER_COMMUNITY_STATS, { variables, fetchPolicy });
  const stats = community.data?.waterCommunityStats;
  const groups = useQuery(GET_PADDLE_GROUPS_FOR_WATER, { variables: { waterId, limit }, fetchPolicy });
  const events = useQuery(GET_EVENTS_FOR_WATER, { variables: { waterId, limit }, fetchPolicy });

  const paddlerCount = stats?.paddlerCount ?? 0;
  const commentCount = (stats?.commentCount ?? 0) + (stats?.hazardCount ?? 0);
  const groupCount = groups.data?.paddleGroupsForWater?.length ?? 0;
  const eventCount = events.data?.eventsForWater?.length ?? 0;
  const isLoading = [community, groups, events].some(({ data, loading }) => loading && !data);
  if (!isLoading && !paddlerCount && !commentCount && !groupCount && !eventCount) return null;
  return (
    // One line, and there from the start: a drawer that rests is as high as what it shows.
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      className="min-h-10.5 grow-0"
      contentContainerClassName="gap-x-2 px-4"
    >
      <CommunityBadge
        icon="users"
        count={paddlerCount}
        text={counted(paddlerCount, 'contributor')}
        spoken={`${counted(paddlerCount, 'contributor')} on this water`}
        onPress={() => navigate('WaterPaddlers', { waterId, waterName })}
      />
      <CommunityBadge
        icon="comment"
        count={commentCount}
        text={String(commentCount)}
        spoken={counted(commentCount, 'comment')}
        onPress={() => openTab('overview', 'comments')}
      />
      <CommunityBadge
        icon="people-group"
        count={groupCount}
        text={counted(groupCount, 'Group')}
        spoken={counted(groupCount, 'group')}
        onPress={() => openTab('overview', 'groups')}
      />
      <CommunityBadge
        icon="calendar"
        count={eventCount}
        text={counted(eventCount, 'Event')}
        spoken={counted(eventCount, 'upcoming event')}
        onPress={() => openTab('overview', 'events')}
      />
    </ScrollView>
  );
};
