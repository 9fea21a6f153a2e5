import { qmAmpli } from '@libs/data-access/ampli';
import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';
import { GILLMARK_BANNER_DISMISSED, JOURNAL_OVERVIEW_LAYOUT } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { FAB } from '@libs/ui/buttons/FAB';
import { LoadNotice } from '@libs/ui/display/LoadNotice';
import { PullToRefresh } from '@libs/ui/display/PullToRefresh';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { FlatList, Text, View } from 'react-native';

import { useGallery, useShownCatches } from '@/journal/catch/state/JournalGalleryProvider';
import { startNewCatch, useCatchNavigation, useCatchParams } from '@/journal/catch/state/routes';
import { countThisMonth } from '@/journal/model/catchLists';

import { CatchListItem } from './CatchListItem';
import { EmptyJournalList } from './EmptyJournalList';
import { FlatListItem } from './FlatListItem';
import {
  ActivitySection,
  InsightLink,
  type Layout,
  OptInGillmarkBanner,
  OverviewSection,
} from './headerSections';

const isInvited = () => !Storage.getItem(GILLMARK_BANNER_DISMISSED);

const Invitation = () => {
  const navigation = useCatchNavigation();
  const [isShown, setShown] = useState(isInvited);
  // The programme's own screens end the invitation, too.
  useFocusEffect(useCallback(() => setShown(isInvited()), []));
  if (!isShown) return null;
  return (
    <OptInGillmarkBanner
      onPress={() => {
        navigation.navigate('OptInGillmark');
        qmAmpli.gillmarkGetStartedTapped();
      }}
      onClose={() => {
        Storage.setItem(GILLMARK_BANNER_DISMISSED, 'true');
        setShown(false);
      }}
    />
  );
};

/** The catch journal's first screen. */
export const Journal = () => {
  const { catches, isLoaded, loading, error, refetchAllPhotos } = useGallery();
  const shown = useShownCatches();
  const counts = useMemo(() => countThisMonth(shown), [shown]);
  const isOnline = useIsOnline();
  const hasInsights = useAmplitudeFeatureFlag('journal-v2-insights');
  const hasGillmark = useAmplitudeFeatureFlag('gillmark');

  const params = useCatchParams<'List'>();
  useEffect(() => {
    if (params?.startNewEntry) startNewCatch('map_fab');
  }, [params]);

  const [layout, setLayout] = useState<Layout>(() =>
    Storage.getItem(JOURNAL_OVERVIEW_LAYOUT) === 'grid' ? 'grid' : 'list',
  );
  const chooseLayout = (next: Layout) => {
    Storage.setItem(JOURNAL_OVERVIEW_LAYOUT, next);
    setLayout(next);
  };

  // Also while the filters let no catch through: here is the way to them.
  const header = catches.length > 0 && (
    <View className="gap-3 p-4 pb-2">
      <OverviewSection {...counts} loading={loading && isOnline} />
      {hasInsights && <InsightLink />}
      {hasGillmark && <Invitation />}
      <ActivitySection layout={layout} setLayout={chooseLayout} />
    </View>
  );

  const nothingToShow = () => {
    if (catches.length > 0)
      return (
        <Text className="p-8 text-center font-secondary-500 text-16 text-text-neutral-03">
          No catches match these filters.
        </Text>
      );
    if (isLoaded) return <EmptyJournalList />;
    return (
      <View className="p-4">
        <LoadNotice what="your journal" loading={loading} error={error} retry={refetchAllPhotos} />
      </View>
    );
  };

  return (
    <View className="flex-1">
      <FlatList
        key={layout}
        data={shown}
        numColumns={layout === 'grid' ? 3 : 1}
        keyExtractor={({ uuid }) => uuid}
        renderItem={({ item }) =>
          layout === 'grid' ? <FlatListItem item={item} disableLongPress /> : <CatchListItem data={item} />
        }
        initialNumToRender={6}
        windowSize={5}
        ListHeaderComponent={header || null}
        ListEmptyComponent={nothingToShow()}
        refreshControl={<PullToRefresh onRefresh={async () => isOnline && refetchAllPhotos()} />}
        contentInsetAdjustmentBehavior="automatic"
        contentContainerClassName="pb-25"
      />
      <FAB
        testID="JOURNAL.ADD_FAB"
        accessibilityLabel="Add a journal entry"
        onPress={() => startNewCatch()}
      />
    </View>
  );
};
