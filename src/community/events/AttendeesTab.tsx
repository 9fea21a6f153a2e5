import { useQuery } from '@apollo/client/react';
import { paddlerName } from '@libs/common/format/texts';
import { GET_EVENT_ATTENDEES } from '@libs/data-access/operations/events';
import { Awaited } from '@libs/ui/display/Awaited';
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { PersonRow } from '@/community/shared/PersonRow';
import { useRenewed } from '@/community/shared/useRenewed';

/** Who is going to an event, and then who is interested. */
export const AttendeesTab = ({ eventUuid }: { eventUuid: string }) => {
  const navigation = useNavigation();
  const query = useRenewed(
    useQuery(GET_EVENT_ATTENDEES, {
      variables: { eventUuid, limit: 50, offset: 0 },
      fetchPolicy: 'cache-and-network',
    }),
  );
  const answers = query.data?.eventAttendees.items ?? [];
  const attendees = ['going', 'interested'].flatMap((wanted) =>
    answers.filter(({ status }) => status === wanted),
  );
  if (attendees.length === 0)
    return (
      <Awaited what="the attendees" query={query}>
        No attendees yet.
      </Awaited>
    );
  return (
    <View>
      {attendees.map(({ uuid: key, appUser }) => {
        const uuid = appUser?.uuid;
        return (
          <PersonRow
            key={key}
            person={appUser}
            caption={appUser?.homeRegion}
            accessibilityLabel={`View ${paddlerName(appUser)}'s profile`}
            onPress={uuid ? () => navigation.navigate('PublicProfile', { uuid }) : undefined}
          />
        );
      })}
    </View>
  );
};
