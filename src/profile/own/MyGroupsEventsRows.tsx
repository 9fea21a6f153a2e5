import { counted } from '@libs/common/format/texts';
import { RowCard } from '@libs/ui/display/RowCard';

import { useOwnGroupsAndEvents } from '@/profile/data/ownRecords';

import { ProfileRow } from './ProfileSectionList';

export const MyGroupsEventsRows = ({ onPress }: { onPress: (tab: 'groups' | 'events') => void }) => {
  const { groups, events } = useOwnGroupsAndEvents();
  return (
    <RowCard>
      <ProfileRow
        icon="people-group"
        label={groups?.totalCount != null ? counted(groups.totalCount, 'Group') : 'Groups'}
        accessibilityLabel="My groups"
        onPress={() => onPress('groups')}
      />
      <ProfileRow
        icon="calendar"
        label={events?.totalCount != null ? counted(events.totalCount, 'Upcoming Event') : 'Upcoming Events'}
        accessibilityLabel="My events"
        onPress={() => onPress('events')}
      />
    </RowCard>
  );
};
