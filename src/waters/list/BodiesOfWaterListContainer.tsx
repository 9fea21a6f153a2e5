import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { CreateActionButton } from '@libs/ui/buttons/CreateActionButton';
import { Text, View } from 'react-native';

import { RiverFlatList } from './RiverFlatList';
import { useWaterPages } from './useWaterPages';

const NoResults = () => (
  <View className="flex-1 items-center justify-center gap-4 px-4 py-24">
    <Text className="text-center font-secondary-600 text-15 text-text-neutral-02">
      Bookmarked water bodies live here.
    </Text>
    {/* The button takes all the room that it gets. */}
    <View>
      <CreateActionButton text="Go to map" onPress={() => navigateToDashboardMap()} />
    </View>
  </View>
);

/** The bookmarked waters. One that loses its bookmark stays until the next refresh, so that a slip can be undone. */
export const BodiesOfWaterListContainer = () => (
  <RiverFlatList {...useWaterPages({ favorite: true })} canRefresh noResultsRender={<NoResults />} />
);
