import { skipToken, useQuery } from '@apollo/client/react';
import { navigateToProfile, profileLinkOf } from '@libs/common/app/navigateToProfile';
import { counted, paddlerName } from '@libs/common/format/texts';
import type { GetWaterPaddlerDetailsQuery } from '@libs/data-access/generated/graphql';
import { GET_WATER_PADDLER_DETAILS } from '@libs/data-access/operations/follows';
import { Awaited } from '@libs/ui/display/Awaited';
import { PullToRefresh } from '@libs/ui/display/PullToRefresh';
import { FontAwesome } from '@libs/ui/icons';
import type { ScreenProps } from '@libs/ui/navigation/routes';
import { FlatList, View } from 'react-native';

import { useUser } from '@/account/model/UserContext';
import { numericId } from '@/community/model/values';
import { Card } from '@/community/shared/Card';
import { PersonAvatar } from '@/community/shared/PersonRow';
import { Caption, EmptyState, Fact, Title } from '@/community/shared/texts';
import { FollowButton } from '@/profile';

type WaterPaddler = GetWaterPaddlerDetailsQuery['waterPaddlerDetails'][number];

const buildStatsLine = ({ commentsOnWater, hazardsOnWater, totalComments }: WaterPaddler) =>
  [
    commentsOnWater && counted(commentsOnWater, 'comment'),
    hazardsOnWater && counted(hazardsOnWater, 'hazard'),
    totalComments && `${totalComments} total`,
  ]
    .filter(Boolean)
    .join(' · ');

const Row = ({ paddler, onPress }: { paddler: WaterPaddler; onPress: () => void }) => {
  const name = paddlerName(paddler);
  const isSelf = useUser().appUser?.uuid === paddler.uuid;
  const stats = buildStatsLine(paddler);
  return (
    <View className="flex-row items-center gap-3 px-4 py-2.5">
      <Card
        accessibilityLabel={`View ${name}'s profile`}
        onPress={onPress}
        className="flex-1 flex-row items-center gap-3"
      >
        <PersonAvatar person={paddler} size={44} />
        <View className="flex-1 gap-0.5">
          <Title>{name}</Title>
          {!!paddler.homeRegion && <Caption>{paddler.homeRegion}</Caption>}
          {!!stats && <Fact icon="chart-simple">{stats}</Fact>}
        </View>
      </Card>
      {!isSelf && <FollowButton targetUuid={paddler.uuid} targetName={name} />}
    </View>
  );
};

/** The people who have contributed to a water. Its stack draws the header. */
export const WaterPaddlersScreen = ({ route, navigation }: ScreenProps<'WaterPaddlers'>) => {
  const waterId = numericId(route.params?.waterId);
  const query = useQuery(
    GET_WATER_PADDLER_DETAILS,
    waterId ? { variables: { waterId, limit: 50, offset: 0 }, fetchPolicy: 'cache-and-network' } : skipToken,
  );
  return (
    <FlatList
      data={query.data?.waterPaddlerDetails}
      keyExtractor={({ uuid }) => uuid}
      className="flex-1 bg-background-neutral-01"
      contentContainerClassName="py-2"
      refreshControl={<PullToRefresh onRefresh={async () => waterId && query.refetch()} />}
      renderItem={({ item }) => (
        <Row
          paddler={item}
          onPress={() => navigateToProfile(navigation, profileLinkOf(item), 'water_paddlers')}
        />
      )}
      ListEmptyComponent={
        <Awaited what="the paddlers" query={query}>
          <EmptyState icon={<FontAwesome name="users" size={40} className="mt-12 text-icon-neutral-03" />}>
            No paddlers found on this water yet.
          </EmptyState>
        </Awaited>
      }
    />
  );
};
