import { useQuery } from '@apollo/client/react';
import { tdAmpli } from '@libs/data-access/ampli';
import { DISCOVER_PADDLE_GROUPS, GET_MY_PADDLE_GROUPS } from '@libs/data-access/operations/paddleGroups';
import { Awaited } from '@libs/ui/display/Awaited';
import { BottomButton } from '@libs/ui/forms/BottomBar';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';
import { View } from 'react-native';

import type { GroupSummary } from '@/community/model/groups';
import { countOf, usePaging, withoutRepeats } from '@/community/model/paging';
import { BrowsePage, Carousel } from '@/community/shared/BrowsePage';
import { EmptyCard, Heading, SeeAll } from '@/community/shared/texts';
import { useSearchTerm } from '@/community/shared/useSearchTerm';

import { GroupPhotoCard, GroupSearchRow } from './groupCards';

const fetchPolicy = 'cache-and-network';

/** The user's groups, and the largest of the others. */
export const GroupsHomeScreen = () => {
  const navigation = useNavigation();
  const search = useSearchTerm((term) => tdAmpli.groupsSearchQueried({ search_query: term }));
  useEffect(() => void tdAmpli.groupsHomeViewed(), []);

  const mine = useQuery(GET_MY_PADDLE_GROUPS, { variables: { limit: 20, offset: 0 }, fetchPolicy });
  const discover = useQuery(DISCOVER_PADDLE_GROUPS, {
    variables: { search: search.term || undefined, limit: 50, offset: 0 },
    fetchPolicy,
  });
  const paging = usePaging(discover, 'discoverPaddleGroups');
  const myGroups = mine.data?.myPaddleGroups;
  const found = discover.data?.discoverPaddleGroups;
  const groups = useMemo(
    () => withoutRepeats(found?.items).toSorted((a, b) => (b.memberCount ?? 0) - (a.memberCount ?? 0)),
    [found],
  );

  const open = ({ uuid, name }: GroupSummary, source: 'search' | 'discover') => {
    tdAmpli.groupsGroupTapped({ group_uuid: uuid, group_name: name, source });
    navigation.navigate('GroupDetail', { groupUuid: uuid });
  };
  const card = (group: GroupSummary) => (
    <GroupPhotoCard group={group} onPress={() => open(group, 'discover')} />
  );
  const whenEmpty = groups.length === 0 && (
    <Awaited what="the groups" query={discover}>
      No groups found
    </Awaited>
  );

  return (
    <View className="flex-1">
      <BrowsePage
        search={search}
        placeholder="Discover new groups..."
        searchLabel="Search groups"
        onRefresh={() => Promise.all([mine.refetch(), discover.refetch()])}
      >
        {search.term ? (
          whenEmpty ||
          groups.map((group) => (
            <GroupSearchRow key={group.uuid} group={group} onPress={() => open(group, 'search')} />
          ))
        ) : (
          <>
            <View className="gap-3">
              <Heading title="Your Groups" note={countOf(myGroups)}>
                {!!myGroups?.items.length && (
                  <SeeAll what="your groups" onPress={() => navigation.navigate('GroupsList')} />
                )}
              </Heading>
              {myGroups?.items.length ? (
                <Carousel items={myGroups.items} card={card} />
              ) : (
                <Awaited what="the groups" query={mine}>
                  <EmptyCard title="Find your crew">
                    Join or create a group to connect with paddlers who share your waters and interests.
                  </EmptyCard>
                </Awaited>
              )}
            </View>
            <View className="gap-3">
              <Heading title="Discover Groups" note={countOf(found)} />
              {whenEmpty || <Carousel items={groups} card={card} {...paging} />}
            </View>
          </>
        )}
      </BrowsePage>
      <BottomButton
        label="Create a group"
        onPress={() => {
          tdAmpli.groupsCreateTapped();
          navigation.navigate('CreateGroup');
        }}
      />
    </View>
  );
};
