import { useQuery } from '@apollo/client/react';
import { navigate } from '@libs/common/app/navigationRef';
import { useRefetchAfter } from '@libs/common/app/useRefetchAfter';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { CreateActionButton } from '@libs/ui/buttons/CreateActionButton';
import { LoadNotice } from '@libs/ui/display/LoadNotice';
import { PullToRefresh } from '@libs/ui/display/PullToRefresh';
import { PlusIcon } from '@libs/ui/UiKit';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ActivityIndicator, FlatList, Text, View } from 'react-native';

import { useLastKnownCoordinates } from '@/account/model/useLastKnownCoordinates';
import type { ObservationGroup } from '@/conservation/model/observation';
import {
  partnerProgramme,
  type Programme,
  startObservation,
  useConservationProgramme,
} from '@/conservation/programmes/programmes';

import { GroupCard } from './GroupCard';
import { MoreSheet } from './MoreSheet';

/** The user's own observations, one card for each place. */
const ObservationList = ({ programme }: { programme: Programme }) => {
  const { data, previousData, loading, error, refetch } = useQuery(programme.query);
  const groups = (data ?? previousData)?.[programme.rootField];
  const isOnline = useIsOnline();
  const userLocation = useLastKnownCoordinates();
  const [more, setMore] = useState<{ group: ObservationGroup; isOpen: boolean }>();
  const reload = useCallback(() => void refetch().catch(console.warn), [refetch]);
  useFocusEffect(reload);
  useRefetchAfter(programme.writes, refetch);

  const hasCards = !!groups?.length;
  const create = (
    <CreateActionButton
      bottomFloat={hasCards}
      text="Create"
      icon={PlusIcon}
      onPress={() => startObservation(programme)}
    />
  );
  const empty =
    loading && isOnline ? (
      <ActivityIndicator size="large" accessibilityLabel="Loading observations" />
    ) : (
      <View className="gap-4">
        {groups ? (
          <Text className="text-center font-primary-600 text-15 text-text-neutral-01">
            Nothing&apos;s here!
          </Text>
        ) : (
          <LoadNotice what="your observations" loading={loading} error={error} retry={reload} />
        )}
        {create}
      </View>
    );

  return (
    <View className="flex-1 bg-background-neutral-01">
      <FlatList
        data={groups}
        keyExtractor={({ groupId, items }, index) => groupId ?? items?.[0]?.uuid ?? String(index)}
        contentContainerStyle={{ flexGrow: 1, gap: 15, padding: 16, paddingBottom: hasCards ? 110 : 16 }}
        refreshControl={<PullToRefresh onRefresh={() => refetch()} />}
        ListEmptyComponent={<View className="flex-1 justify-center">{empty}</View>}
        renderItem={({ item: group }) => (
          <GroupCard
            programme={programme}
            group={group}
            userLocation={userLocation}
            onPress={() => navigate(programme.detailsRoute, { data: group })}
            onMore={() => setMore({ group, isOpen: true })}
          />
        )}
      />
      {hasCards && create}
      {more && (
        <MoreSheet
          visible={more.isOpen}
          onClose={() => setMore({ ...more, isOpen: false })}
          onSubmitNewData={() => startObservation(programme, more.group)}
        />
      )}
    </View>
  );
};

export const ConservationListScreen = () => <ObservationList programme={useConservationProgramme()} />;

export const ZuzIzodOrezedadListScreen = () => <ObservationList programme={partnerProgramme} />;
