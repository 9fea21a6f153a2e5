import { choiceState } from '@libs/ui/choiceState';
import { cn } from '@libs/ui/cn';
import { MaterialCommunityIcon } from '@libs/ui/icons';
import { useEffect } from 'react';
import { Pressable, ScrollView, Text } from 'react-native';

import { type JournalFilterDrawerType, useJournalFilters } from '@/journal/catch/state/JournalFilterProvider';
import { useCatchNavigation } from '@/journal/catch/state/routes';
import { isTimeLimited } from '@/journal/model/catchFilters';

import { reportOpening } from './filterLists';

const rangeLabels: Record<string, string | undefined> = {
  '7days': 'Last 7 days',
  '30days': 'Last 30 days',
  '90days': 'Last 90 days',
  '1year': 'Last year',
};

const labelOf = (chosen: string[], what: string) =>
  chosen.length === 1 ? chosen[0] : `${chosen.length || 'All'} ${what}`;

const BarChip = ({ text, isActive, onPress }: { text?: string; isActive: boolean; onPress: () => void }) => {
  const ink = isActive ? 'text-text-brand-on-brand-01' : 'text-text-neutral-02';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text ?? 'All filters'}
      {...choiceState(isActive)}
      hitSlop={4}
      onPress={onPress}
      className={cn(
        'h-9 flex-row items-center gap-1 rounded-full px-3 active:opacity-80',
        isActive ? 'bg-background-brand-01' : 'bg-background-neutral-04',
      )}
    >
      {!!text && <Text className={cn('font-secondary-700 text-14', ink)}>{text}</Text>}
      <MaterialCommunityIcon name={text ? 'chevron-down' : 'tune'} size={18} className={ink} />
    </Pressable>
  );
};

/** Above every insight. */
export const FilterBar = () => {
  const { waterbodies, species, timeRange, hasFiltersApplied, setActiveDrawer } = useJournalFilters();
  const navigation = useCatchNavigation();
  // The drawers lie over all screens: they make way for what a link opens.
  useEffect(
    () => navigation.addListener('blur', () => setActiveDrawer('none')),
    [navigation, setActiveDrawer],
  );
  const open = (category: Parameters<typeof reportOpening>[0], drawer?: JournalFilterDrawerType) => () => {
    reportOpening(category);
    if (drawer) setActiveDrawer(drawer);
    else navigation.navigate('Filters');
  };
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      className="grow-0"
      contentContainerClassName="gap-2 px-4 py-2"
    >
      <BarChip isActive={hasFiltersApplied} onPress={open('all')} />
      <BarChip
        text={labelOf(waterbodies, 'Water Bodies')}
        isActive={waterbodies.length > 0}
        onPress={open('waterbodies', 'waterBodies')}
      />
      <BarChip
        text={labelOf(species, 'Species')}
        isActive={species.length > 0}
        onPress={open('species', 'species')}
      />
      <BarChip
        text={rangeLabels[timeRange] ?? 'All Time'}
        isActive={isTimeLimited(timeRange)}
        onPress={open('date_range', 'timeRange')}
      />
    </ScrollView>
  );
};
