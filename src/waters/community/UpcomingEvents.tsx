import { useQuery } from '@apollo/client/react';
import { useCommunity } from '@libs/common/app/useCommunity';
import { formatDateAs } from '@libs/common/format/dates';
import type { EventRowFragment } from '@libs/data-access/generated/graphql';
import { GET_EVENTS_FOR_POI, GET_EVENTS_FOR_WATER } from '@libs/data-access/operations/events';
import { ListItem, ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { View } from 'react-native';

const limit = 5;
const fetchPolicy = 'cache-and-network';

/** "Jun 5, 3:30 PM" */
const startOf = ({ startTime }: EventRowFragment) => {
  const start = formatDateAs(startTime, 'MMM d, h:mm a');
  return start && `${start} · `;
};

const UpcomingEvents = ({ events }: { events: readonly EventRowFragment[] }) => {
  const open = useCommunity();
  if (events.length === 0) return null;
  return (
    <ListSection
      title="Upcoming Events"
      badge={events.length}
      leftIcon={<SectionIcon tone="ochre" name="calendar" />}
    >
      <ListRows>
        {events.map((event) => (
          <ListItem
            key={event.uuid}
            accessibilityLabel={open && `View event ${event.title}`}
            onPress={open && (() => open('EventDetail', { eventUuid: event.uuid }))}
            rightChild={open && <ListItem.Chevron />}
          >
            <View>
              <ListItem.Label>{event.title}</ListItem.Label>
              <ListItem.LabelMore>{`${startOf(event)}${event.attendeeCount ?? 0} going`}</ListItem.LabelMore>
            </View>
          </ListItem>
        ))}
      </ListRows>
    </ListSection>
  );
};

export const WaterEventsSection = ({ waterId }: { waterId: number }) => {
  const { data } = useQuery(GET_EVENTS_FOR_WATER, { variables: { waterId, limit }, fetchPolicy });
  return <UpcomingEvents events={data?.eventsForWater ?? []} />;
};

export const PlaceEventsSection = ({ poiId }: { poiId: number }) => {
  const { data } = useQuery(GET_EVENTS_FOR_POI, { variables: { poiId, limit }, fetchPolicy });
  return <UpcomingEvents events={data?.eventsForPoi ?? []} />;
};
