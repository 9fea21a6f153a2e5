import { qmAmpli } from '@libs/data-access/ampli';
import { LoadNotice } from '@libs/ui/display/LoadNotice';
import { useEffect } from 'react';
import { FlatList, View } from 'react-native';

import { FilterBar } from '@/journal/catch/filters/FilterBar';
import { FilterDrawers } from '@/journal/catch/filters/FilterDrawers';
import { useGallery, useShownCatches } from '@/journal/catch/state/JournalGalleryProvider';
import { useCatchNavigation } from '@/journal/catch/state/routes';

import type { CardProps } from './contract/insightTypes';
import { InsightSectionCatchesByAirPressure } from './views/airPressure';
import { InsightSectionCatchesByCloudCover } from './views/cloudCover';
import { InsightSectionCatchesByMoonPhase } from './views/moonPhase';
import { InsightSectionCatchesByFlyType, InsightSectionCatchesBySpecies } from './views/names';
import { InsightSectionCatchesOverTime } from './views/overTime';
import { InsightSectionCatchesByStreamFlow } from './views/streamFlow';
import { InsightSectionCatchesByTimeOfDay } from './views/timeOfDay';
import { InsightSectionCatchesByWaterTemp } from './views/waterTemp';
import { InsightSectionCatchesByWindDirection, InsightSectionCatchesByWindSpeed } from './views/wind';

const cards = [
  InsightSectionCatchesOverTime,
  InsightSectionCatchesByTimeOfDay,
  InsightSectionCatchesByWindDirection,
  InsightSectionCatchesByWindSpeed,
  InsightSectionCatchesByAirPressure,
  InsightSectionCatchesByFlyType,
  InsightSectionCatchesBySpecies,
  InsightSectionCatchesByStreamFlow,
  InsightSectionCatchesByWaterTemp,
  InsightSectionCatchesByCloudCover,
  InsightSectionCatchesByMoonPhase,
];

/** One card for each insight. It also holds the filters' drawers for all screens above it. */
export const JournalInsights = () => {
  const navigation = useCatchNavigation();
  const { isLoaded, loading, error, refetchAllPhotos } = useGallery();
  const images = useShownCatches();
  useEffect(() => {
    qmAmpli.journalInsightsLaunched();
    return () => void qmAmpli.journalInsightsClosed();
  }, []);

  const open: CardProps['onPress'] = (insight, targetInsight) =>
    navigation.navigate('JournalInsightsDetails', { insight, targetInsight });
  return (
    <>
      <FlatList
        data={isLoaded ? cards : []}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item: Card }) => <Card images={images} onPress={open} />}
        initialNumToRender={3}
        ListHeaderComponent={FilterBar}
        ListEmptyComponent={
          <View className="px-4">
            <LoadNotice what="your journal" loading={loading} error={error} retry={refetchAllPhotos} />
          </View>
        }
        contentContainerClassName="gap-3 pb-8"
      />
      <FilterDrawers />
    </>
  );
};
