import { counted } from '@libs/common/format/texts';

import { useOwnGroupsAndEvents } from '@/profile/data/ownRecords';
import { Card } from '@/profile/parts/Card';

import { ProfileRow } from './ProfileSectionList';

export const MyGroupsEventsRows = ({ onPress }: { onPress: (tab: 'groups' | 'events') => void }) => {
  const { groups, events } = useOwnGroupsAndEvents();
  return (
    <Card>
      <ProfileRow
        icon="people-group"
        label={counted(groups?.totalCount ?? 0, 'Group')}
        accessibilityLabel="My groups"
        onPress={() => onPress('groups')}
      />
      <ProfileRow
        icon="calendar"
        label={counted(events?.totalCount ?? 0, 'Upcoming Event')}
        accessibilityLabel="My events"
        onPress={() => onPress('events')}
      />
    </Card>
  );
};
