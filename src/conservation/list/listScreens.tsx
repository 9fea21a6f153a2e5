import { useApolloClient, useQuery } from '@apollo/client/react';
import { navigate } from '@libs/common/app/navigationRef';
import { useRefetchAfter } from '@libs/common/app/useRefetchAfter';
import { showsGaps } from '@libs/data-access/client/PersistedCache';
import { CreateActionButton } from '@libs/ui/buttons/CreateActionButton';
import { OwnList } from '@libs/ui/display/OwnList';
import { PlusIcon } from '@libs/ui/UiKit';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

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
  const { data, previousData, loading, error, refetch } = useQuery(programme.query, showsGaps);
  const groups = (data ?? previousData)?.[programme.rootField];
  const userLocation = useLastKnownCoordinates();
  const [more, setMore] = useState<{ group: ObservationGroup; isOpen: boolean }>();
  const reload = useCallback(() => void refetch().catch(console.warn), [refetch]);
  useFocusEffect(reload);
  useRefetchAfter(programme.writes, refetch);

  const client = useApolloClient();
  const open = (shown: ObservationGroup) => {
    // While an answer is awaited, `data` misses the latest edits, and the next one would take them back.
    const now = client.readQuery({ query: programme.query }, true)?.[programme.rootField];
    const isShown = ({ items }: ObservationGroup) => items?.[0]?.uuid === shown.items?.[0]?.uuid;
    navigate(programme.detailsRoute, { data: now?.find(isShown) ?? shown });
  };

  return (
    <>
      <OwnList
        what="your observations"
        query={{ loading, error, refetch }}
        create={(isFloating) => (
          <CreateActionButton
            bottomFloat={isFloating}
            text="Create"
            icon={PlusIcon}
            onPress={() => startObservation(programme)}
          />
        )}
        data={groups}
        keyExtractor={({ groupId, items }, index) => groupId ?? items?.[0]?.uuid ?? String(index)}
        renderItem={({ item: group }) => (
          <GroupCard
            programme={programme}
            group={group}
            userLocation={userLocation}
            onPress={() => open(group)}
            onMore={() => setMore({ group, isOpen: true })}
          />
        )}
      />
      {more && (
        <MoreSheet
          visible={more.isOpen}
          onClose={() => setMore({ ...more, isOpen: false })}
          onSubmitNewData={() => startObservation(programme, more.group)}
        />
      )}
    </>
  );
};

export const ConservationListScreen = () => <ObservationList programme={useConservationProgramme()} />;

export const ZuzIzodOrezedadListScreen = () => <ObservationList programme={partnerProgramme} />;
