import { useQuery } from '@apollo/client/react';
import { GET_MY_UPCOMING_EVENTS } from '@libs/data-access/operations/events';
import { Awaited } from '@libs/ui/display/Awaited';
import type { ScreenProps } from '@libs/ui/navigation/routes';
import { FlatList } from 'react-native';

import { Page } from '@/community/shared/Page';

import { EventPhotoCard } from './eventCards';

export const UpcomingEventsListScreen = ({ navigation }: ScreenProps<'UpcomingEventsList'>) => {
  const query = useQuery(GET_MY_UPCOMING_EVENTS, {
    variables: { limit: 50, offset: 0 },
    fetchPolicy: 'cache-and-network',
  });
  const open = (eventUuid: string) => navigation.navigate('EventDetail', { eventUuid });
  return (
    <Page title="Your Upcoming Events">
      <FlatList
        data={query.data?.myUpcomingEvents.items}
        keyExtractor={({ uuid }) => uuid}
        contentContainerClassName="gap-5 p-4"
        renderItem={({ item }) => <EventPhotoCard event={item} size="hero" onPress={open} />}
        ListEmptyComponent={
          <Awaited what="your events" query={query} failedText="Unable to load events. Please try again.">
            You have no upcoming events.
          </Awaited>
        }
      />
    </Page>
  );
};
