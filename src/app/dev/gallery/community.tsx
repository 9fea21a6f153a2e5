import { skipToken, useQuery } from '@apollo/client/react';
import { navigateToDashboardCommunity as open } from '@libs/common/app/dashboardNavigation';
import { GET_GROUP_CHALLENGES } from '@libs/data-access/operations/challenges';
import { GET_MY_UPCOMING_EVENTS } from '@libs/data-access/operations/events';
import { GET_MY_PADDLE_GROUPS, GET_PADDLE_GROUP_FEED } from '@libs/data-access/operations/paddleGroups';
import { Button } from '@libs/ui/UiKit';

import { ChallengeCard, DiscussionPost, EventCard, EventDrawer, GroupCard, UserSearch } from '@/community';

import { type GalleryArea, Specimen } from './Specimen';

/** The community's cards and lists, with the first group and event of who is signed in. */
const Content = () => {
  const group = useQuery(GET_MY_PADDLE_GROUPS, { variables: { limit: 1 } }).data?.myPaddleGroups.items[0];
  const event = useQuery(GET_MY_UPCOMING_EVENTS, { variables: { limit: 1 } }).data?.myUpcomingEvents.items[0];
  const ofGroup = group ? { variables: { groupUuid: group.uuid, limit: 4 } } : skipToken;
  const challenges = useQuery(GET_GROUP_CHALLENGES, ofGroup).data?.groupChallenges.items;
  const posts = useQuery(GET_PADDLE_GROUP_FEED, ofGroup);
  const openGroup = (groupUuid: string) => open('GroupDetail', { groupUuid });
  return (
    <>
      <Specimen name="UserSearch">
        <UserSearch />
      </Specimen>
      {group && (
        <Specimen name="GroupCard">
          <GroupCard group={group} onPress={openGroup} />
          <GroupCard compact group={group} onPress={openGroup} />
        </Specimen>
      )}
      {event && (
        <Specimen name="EventCard, EventDrawer, EventAttendeesScreen">
          <EventCard event={event} onPress={(eventUuid) => open('EventDetail', { eventUuid })} />
          <EventDrawer eventUuid={event.uuid} />
          <Button variant="subtle-02" onPress={() => open('EventAttendees', { eventUuid: event.uuid })}>
            <Button.Text>Attendees</Button.Text>
          </Button>
        </Specimen>
      )}
      <Specimen name="ChallengeCard">
        {challenges?.map((challenge) => (
          <ChallengeCard key={challenge.uuid} challenge={challenge} />
        ))}
      </Specimen>
      <Specimen name="DiscussionPost">
        {posts.data?.paddleGroupFeed.items.map((post) => (
          <DiscussionPost key={post.uuid} item={post} onDeleted={() => posts.refetch()} />
        ))}
      </Specimen>
    </>
  );
};

export const community: GalleryArea = { title: 'Community', Content };
