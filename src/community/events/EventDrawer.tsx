import { useQuery } from '@apollo/client/react';
import { useCommunity } from '@libs/common/app/useCommunity';
import { GET_EVENT } from '@libs/data-access/operations/events';
import { LabelButton } from '@libs/ui/buttons/LabelButton';
import { View } from 'react-native';

import { eventPlaceName, formatShortEventDate } from '@/community/model/events';
import { Fact, Title } from '@/community/shared/texts';
import type { DrawerTable } from '@/map/state/drawerTable';

import { RsvpBar } from './RsvpBar';

/** An event in short, over the map. */
export const EventDrawer = ({ eventUuid, onClose }: { eventUuid: string; onClose?: () => void }) => {
  const { data } = useQuery(GET_EVENT, { variables: { uuid: eventUuid }, fetchPolicy: 'cache-and-network' });
  const open = useCommunity();
  const event = data?.event;
  if (!event) return null;
  return (
    <View className="w-full gap-3 px-4 pb-4">
      <Title lines={2} className="font-primary-700 text-20">
        {event.title}
      </Title>
      <Fact icon="calendar">{formatShortEventDate(event.startTime)}</Fact>
      <Fact icon="location-dot">{eventPlaceName({ ...event, poi: null })}</Fact>
      <RsvpBar
        eventUuid={eventUuid}
        currentStatus={event.myRsvpStatus}
        attendeeCount={event.attendeeCount}
        maxAttendees={event.maxAttendees}
      />
      {open && (
        <LabelButton
          fullWidth
          variant="neutral-04"
          label="View Full Details"
          accessibilityLabel="View full event details"
          onPress={() => {
            onClose?.();
            open('EventDetail', { eventUuid });
          }}
        />
      )}
    </View>
  );
};

export const eventDrawers = {
  'paddle-event': {
    Content: ({ drawer, onClose }) => <EventDrawer eventUuid={drawer.event.uuid} onClose={onClose} />,
  },
} satisfies DrawerTable;
