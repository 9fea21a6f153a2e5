import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { FilterDrawer } from '@libs/ui/sheets/FilterDrawer';
import { type RefObject, useEffect, useRef } from 'react';
import { View } from 'react-native';

import { type JournalFilterDrawerType, useJournalFilters } from '@/journal/catch/state/JournalFilterProvider';

import { reportFilters, SpeciesFilter, TimeRangeFilter, WaterBodiesFilter } from './filterLists';

/** Above the keyboard, which would cover the search and what it finds. */
const raise = (sheet: RefObject<BottomSheetModal | null>) => sheet.current?.snapToIndex(1);

/** What the filter bar opens. Each choice holds at once. */
export const FilterDrawers = () => {
  const filters = useJournalFilters();
  const { activeDrawer, waterbodies, species, timeRange, setWaterbodies, setSpecies, setTimeRange } = filters;
  const lastDrawer = useRef(activeDrawer);
  useEffect(() => {
    if (filters.activeDrawer === 'none' && lastDrawer.current !== 'none') reportFilters(filters);
    lastDrawer.current = filters.activeDrawer;
  }, [filters]);

  const waters = useRef<BottomSheetModal>(null);
  const kinds = useRef<BottomSheetModal>(null);

  const drawer = (kind: JournalFilterDrawerType) => ({
    isOpen: activeDrawer === kind,
    // One that is still sliding away must not close the next.
    onClose: () => filters.setActiveDrawer((now) => (now === kind ? 'none' : now)),
  });
  return (
    <>
      <FilterDrawer
        {...drawer('waterBodies')}
        bottomSheetRef={waters}
        title="Water Bodies"
        hasActiveFilters={waterbodies.length > 0}
        onClear={() => setWaterbodies([])}
      >
        <View className="px-4 pb-8">
          <WaterBodiesFilter
            chosen={waterbodies}
            onChange={setWaterbodies}
            onSearchFocus={() => raise(waters)}
          />
        </View>
      </FilterDrawer>
      <FilterDrawer
        {...drawer('species')}
        bottomSheetRef={kinds}
        title="Species"
        hasActiveFilters={species.length > 0}
        onClear={() => setSpecies([])}
      >
        <View className="px-4 pb-8">
          <SpeciesFilter chosen={species} onChange={setSpecies} onSearchFocus={() => raise(kinds)} />
        </View>
      </FilterDrawer>
      <FilterDrawer
        {...drawer('timeRange')}
        title="Time Range"
        hasActiveFilters={timeRange !== 'all'}
        onClear={() => setTimeRange('all')}
      >
        <View className="px-4 pb-8">
          <TimeRangeFilter chosen={timeRange} onChange={setTimeRange} />
        </View>
      </FilterDrawer>
    </>
  );
};
