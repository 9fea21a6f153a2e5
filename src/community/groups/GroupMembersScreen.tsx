import { useQuery } from '@apollo/client/react';
import { capitalize, paddlerName } from '@libs/common/format/texts';
import { tdAmpli } from '@libs/data-access/ampli';
import { GET_PADDLE_GROUP_MEMBERS } from '@libs/data-access/operations/paddleGroups';
import { Awaited } from '@libs/ui/display/Awaited';
import type { ScreenProps } from '@libs/ui/navigation/routes';
import { FlatList } from 'react-native';

import { usePaging, withoutRepeats } from '@/community/model/paging';
import { PersonRow } from '@/community/shared/PersonRow';

export const GroupMembersScreen = ({ route, navigation }: ScreenProps<'GroupMembers'>) => {
  const { groupUuid } = route.params;
  const query = useQuery(GET_PADDLE_GROUP_MEMBERS, {
    variables: { groupUuid, limit: 50, offset: 0 },
    fetchPolicy: 'cache-and-network',
  });
  const paging = usePaging(query, 'paddleGroupMembers');
  const open = (uuid: string) => {
    tdAmpli.groupMemberTapped({ group_uuid: groupUuid, member_uuid: uuid });
    navigation.navigate('PublicProfile', { uuid });
  };
  return (
    <FlatList
      data={withoutRepeats(query.data?.paddleGroupMembers.items)}
      keyExtractor={({ uuid }) => uuid}
      contentContainerClassName="px-4 pt-2 pb-5"
      {...paging}
      ListEmptyComponent={
        <Awaited what="the members" query={query}>
          No members yet
        </Awaited>
      }
      renderItem={({ item: { appUser, role } }) => {
        const uuid = appUser?.uuid;
        return (
          <PersonRow
            short
            person={appUser}
            caption={role && role !== 'member' ? capitalize(role) : undefined}
            captionClassName="text-text-accent-01"
            accessibilityLabel={`View profile of ${appUser?.userName || paddlerName(appUser)}`}
            onPress={uuid ? () => open(uuid) : undefined}
          />
        );
      }}
    />
  );
};
