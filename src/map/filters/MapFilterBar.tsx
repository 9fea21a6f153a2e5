import { navigate } from '@libs/common/app/navigationRef';
import { choiceState } from '@libs/ui/choiceState';
import { cn } from '@libs/ui/cn';
import { MaterialCommunityIcon } from '@libs/ui/icons';
import { useTopCover } from '@libs/ui/toasts/TopCover';
import { Pressable, ScrollView, Text, View } from 'react-native';

import { ACCESS_OPTIONS, AMENITIES_OPTIONS, RAPIDS_OPTIONS } from '@/map/state/exploreFilters/options';
import { FilterDrawerType, useExploreFilters } from '@/map/state/exploreFilters/useExploreFilters';
import { useMapLayersContext } from '@/map/state/MapLayersContext';

import type { Labels } from './filterRules';
import { useFilterAnalytics } from './useFilterAnalytics';

const categories = [
  {
    name: 'Access',
    drawer: FilterDrawerType.ACCESS,
    table: ACCESS_OPTIONS,
    summary: (chosen: Labels) => (chosen.length === 1 ? chosen[0] : 'Access'),
  },
  {
    name: 'Rapids',
    drawer: FilterDrawerType.RAPIDS,
    table: RAPIDS_OPTIONS,
    summary: ([rapidClass]: Labels) => `Class ${rapidClass}`,
  },
  {
    name: 'Amenities',
    drawer: FilterDrawerType.AMENITIES,
    table: AMENITIES_OPTIONS,
    summary: (chosen: Labels) => (chosen.length === 1 ? chosen[0] : `${chosen.length} Amenities`),
  },
] as const;

const pill =
  'min-h-9 flex-row items-center gap-1 rounded-full bg-background-neutral-02 px-3 active:opacity-80';

/** Tells what the map is filtered by, and opens the filters. While the user picks a gauge, only gauges show. */
export const MapFilterBar = () => {
  const labels = useExploreFilters((filters) => filters.userFriendlyAttributes);
  const setActiveDrawer = useExploreFilters((filters) => filters.setActiveDrawer);
  const { logViewed } = useFilterAnalytics();
  const isPickingAGauge = useMapLayersContext((layers) => layers.addToMyWatersMode);
  const isCovered = useTopCover() > 0;
  if (isPickingAGauge) return null;
  return (
    // Up to the screen's edges, or the last button seems to be cut off.
    <View pointerEvents={isCovered ? 'none' : 'box-none'} className={cn('-mx-3', isCovered && 'opacity-0')}>
      <ScrollView
        horizontal
        testID="MAP.FILTERS"
        showsHorizontalScrollIndicator={false}
        // No wider than its buttons: beside them touches reach the map.
        style={{ flexGrow: 0, maxWidth: '100%', alignSelf: 'flex-start' }}
        contentContainerClassName="gap-2 px-3 py-1"
      >
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="All filters"
          hitSlop={4}
          className={pill}
          onPress={() => {
            logViewed('All');
            navigate('Filters');
          }}
        >
          <MaterialCommunityIcon name="tune" size={20} className="text-icon-neutral-01" />
        </Pressable>
        {categories.map(({ name, drawer, table, summary }) => {
          const chosen = table.filter((label) => labels.includes(label));
          const isActive = chosen.length > 0;
          const color = isActive ? 'text-text-on-accent-01' : 'text-text-neutral-01';
          return (
            <Pressable
              key={name}
              accessibilityRole="button"
              {...choiceState(isActive)}
              hitSlop={4}
              className={cn(pill, isActive && 'bg-background-accent-01')}
              onPress={() => {
                logViewed(name);
                setActiveDrawer(drawer);
              }}
            >
              <Text className={cn('font-primary-600 text-14', color)}>
                {isActive ? summary(chosen) : name}
              </Text>
              <MaterialCommunityIcon name="chevron-down" size={16} className={color} />
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
};
