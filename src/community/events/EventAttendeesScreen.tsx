import { useQuery } from '@apollo/client/react';
import { capitalize } from '@libs/common/format/texts';
import { GET_EVENT_ATTENDEES } from '@libs/data-access/operations/events';
import { cn } from '@libs/ui/cn';
import { Awaited } from '@libs/ui/display/Awaited';
import type { ScreenProps } from '@libs/ui/navigation/routes';
import { useState } from 'react';
import { FlatList, Pressable, View } from 'react-native';

import { usePaging, withoutRepeats } from '@/community/model/paging';
import { PersonRow } from '@/community/shared/PersonRow';
import { asTab } from '@/community/shared/Pill';
import { Badge, Title } from '@/community/shared/texts';

const tabs = [
  { label: 'Going', value: 'going' },
  { label: 'Interested', value: 'interested' },
  { label: 'All', value: undefined },
];

/** Everybody who has answered an event, by answer. */
export const EventAttendeesScreen = ({ route, navigation }: ScreenProps<'EventAttendees'>) => {
  const [status, setStatus] = useState<string | undefined>('going');
  const query = useQuery(GET_EVENT_ATTENDEES, {
    variables: { eventUuid: route.params.eventUuid, status, limit: 50, offset: 0 },
    fetchPolicy: 'cache-and-network',
  });
  const paging = usePaging(query, 'eventAttendees');
  return (
    <View className="flex-1">
      <View role="tablist" className="m-4 mb-2 flex-row rounded-xl bg-background-neutral-03 p-1">
        {tabs.map(({ label, value }) => (
          <Pressable
            key={label}
            accessibilityRole="tab"
            accessibilityLabel={asTab(label)}
            aria-selected={value === status}
            onPress={() => setStatus(value)}
            className={cn(
              'min-h-9 flex-1 items-center justify-center rounded-lg',
              value === status && 'bg-background-neutral-01 shadow-sm',
            )}
          >
            <Title className={cn('text-14', value !== status && 'text-text-neutral-03')}>{label}</Title>
          </Pressable>
        ))}
      </View>
      <FlatList
        data={withoutRepeats(query.data?.eventAttendees.items)}
        keyExtractor={({ uuid }) => uuid}
        contentContainerClassName="px-4 pb-4"
        {...paging}
        ListEmptyComponent={
          <Awaited what="the attendees" query={query}>
            No attendees yet
          </Awaited>
        }
        renderItem={({ item: { appUser, status: answer } }) => {
          const uuid = appUser?.uuid;
          return (
            <PersonRow
              short
              person={appUser}
              accessibilityLabel={`View profile of ${appUser?.userName || 'Unknown user'}`}
              onPress={uuid ? () => navigation.navigate('PublicProfile', { uuid }) : undefined}
            >
              {!!answer && <Badge>{capitalize(answer)}</Badge>}
            </PersonRow>
          );
        }}
      />
    </View>
  );
};
