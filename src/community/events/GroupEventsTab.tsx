import { useQuery } from '@apollo/client/react';
import { tdAmpli } from '@libs/data-access/ampli';
import { GET_PADDLE_GROUP_EVENTS } from '@libs/data-access/operations/paddleGroups';
import { Awaited } from '@libs/ui/display/Awaited';
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';

import { splitEvents } from '@/community/model/events';
import { Heading } from '@/community/shared/texts';
import { useRenewed } from '@/community/shared/useRenewed';

import { GroupEventCard } from './eventCards';

/** The events of a group: those to come, and the past ones that the user went to. */
export const GroupEventsTab = ({ groupUuid }: { groupUuid: string }) => {
  const navigation = useNavigation();
  const query = useRenewed(
    useQuery(GET_PADDLE_GROUP_EVENTS, {
      variables: { groupUuid, limit: 50, offset: 0 },
      fetchPolicy: 'cache-and-network',
    }),
  );
  const events = query.data?.paddleGroupEvents.items;
  const { upcoming, attended } = useMemo(() => splitEvents(events ?? []), [events]);

  const cards = (section: typeof upcoming, past: boolean) =>
    section.map((event) => (
      <GroupEventCard
        key={event.uuid}
        event={event}
        past={past}
        onPress={(eventUuid) => {
          tdAmpli.groupEventTapped({
            group_uuid: groupUuid,
            event_uuid: eventUuid,
            event_title: event.title,
          });
          navigation.navigate('EventDetail', { eventUuid });
        }}
      />
    ));
  return (
    <>
      <Heading title="Upcoming events" note={String(upcoming.length)} />
      {upcoming.length > 0 ? (
        cards(upcoming, false)
      ) : (
        <Awaited what="the events" query={query}>
          No upcoming events
        </Awaited>
      )}
      {attended.length > 0 && <Heading title="Past events attended" note={attended.length} />}
      {cards(attended, true)}
    </>
  );
};
