import { platformName } from '@libs/platform/device/platformName';
import { FilterHeader } from '@libs/ui/filters/FilterHeader';
import { FormScrollView } from '@libs/ui/forms/FormScrollView';
import { SectionHeader } from '@libs/ui/forms/Section';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useJournalFilters } from '@/journal/catch/state/JournalFilterProvider';
import { useCatchNavigation } from '@/journal/catch/state/routes';
import { type CatchFilters, isNarrowed } from '@/journal/model/catchFilters';

import {
  reportFilters,
  reportOpening,
  SpeciesFilter,
  TimeRangeFilter,
  WaterBodiesFilter,
} from './filterLists';

/** All filters on one screen. They hold once it is left, in whatever way. */
export const JournalAllFilters = () => {
  const { species, waterbodies, timeRange, isFavorited, setFilters } = useJournalFilters();
  const navigation = useCatchNavigation();
  const { top } = useSafeAreaInsets();
  const [draft, setDraft] = useState<CatchFilters>({ species, waterbodies, timeRange });
  const change = (changes: Partial<CatchFilters>) => setDraft((now) => ({ ...now, ...changes }));

  useFocusEffect(useCallback(() => reportOpening('all'), []));
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        setFilters(draft);
        reportFilters({ ...draft, isFavorited });
      }),
    [navigation, draft, isFavorited, setFilters],
  );

  return (
    // iOS shows it as a card, below the status bar.
    <View className="flex-1" style={{ paddingTop: platformName === 'ios' ? 0 : top }}>
      <FilterHeader
        title="Filters"
        hasActiveFilters={isNarrowed(draft)}
        onClear={() => setDraft({ species: [], waterbodies: [], timeRange: 'all' })}
      />
      <FormScrollView>
        <View className="gap-3 px-4 pt-4 pb-12">
          <SectionHeader>Water Bodies</SectionHeader>
          <WaterBodiesFilter
            chosen={draft.waterbodies}
            onChange={(chosen) => change({ waterbodies: chosen })}
          />
          <SectionHeader>Species</SectionHeader>
          <SpeciesFilter chosen={draft.species} onChange={(chosen) => change({ species: chosen })} />
          <SectionHeader>Date Range</SectionHeader>
          <TimeRangeFilter chosen={draft.timeRange} onChange={(chosen) => change({ timeRange: chosen })} />
        </View>
      </FormScrollView>
    </View>
  );
};
