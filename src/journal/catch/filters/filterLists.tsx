import { toggled } from '@libs/common/format/toggled';
import { qmAmpli } from '@libs/data-access/ampli';
import { DividerSmall } from '@libs/ui/display/Dividers';
import { FilterSection } from '@libs/ui/filters/FilterSection';
import { MaterialCommunityIcon } from '@libs/ui/icons';
import { Fragment, useMemo } from 'react';
import { Pressable, Text, View } from 'react-native';

import { useGallery } from '@/journal/catch/state/JournalGalleryProvider';
import { type Catch, getPreferredSpecies } from '@/journal/model/catches';
import { type CatchFilters, choicesOf } from '@/journal/model/catchFilters';

export const DATE_RANGE_OPTIONS = [
  { label: 'All time', value: 'all' },
  { label: 'Last 365 Days', value: '1year' },
  { label: 'Last 90 days', value: '90days' },
  { label: 'Last 30 days', value: '30days' },
  { label: 'Last 7 days', value: '7days' },
];

interface Props<Value> {
  chosen: Value;
  onChange: (chosen: Value) => void;
}

interface NameProps extends Props<string[]> {
  onSearchFocus?: () => void;
}

const NameFilter = ({
  chosen,
  onChange,
  onSearchFocus,
  nameOf,
  placeholder,
}: NameProps & { nameOf: (fish: Catch) => string | null | undefined; placeholder: string }) => {
  const { catches } = useGallery();
  const options = useMemo(() => choicesOf(catches.map(nameOf), chosen), [catches, nameOf, chosen]);
  return (
    <FilterSection
      options={options}
      onChipPress={(name) => onChange(toggled(chosen, name))}
      allowSearch
      searchPlaceholder={placeholder}
      onSearchFocus={onSearchFocus}
      initialVisibleCount={12}
    />
  );
};

const waterOf = ({ river }: Catch) => river;

export const WaterBodiesFilter = (props: NameProps) => (
  <NameFilter {...props} nameOf={waterOf} placeholder="Search by Waterbodies" />
);

export const SpeciesFilter = (props: NameProps) => (
  <NameFilter {...props} nameOf={getPreferredSpecies} placeholder="Search by Species" />
);

export const TimeRangeFilter = ({ chosen, onChange }: Props<string>) => (
  <View role="radiogroup" className="rounded-lg bg-background-neutral-02 px-3">
    {DATE_RANGE_OPTIONS.map(({ label, value }, index) => (
      <Fragment key={value}>
        {index > 0 && <DividerSmall />}
        <Pressable
          role="radio"
          aria-checked={value === chosen}
          onPress={() => onChange(value)}
          className="min-h-12 flex-row items-center justify-between active:opacity-60"
        >
          <Text className="font-secondary-700 text-16 text-text-neutral-02">{label}</Text>
          {value === chosen && (
            <MaterialCommunityIcon name="check" size={22} className="text-icon-brand-01" />
          )}
        </Pressable>
      </Fragment>
    ))}
  </View>
);

const orAll = (names: string[]) => (names.length > 0 ? names : ['all']);

export const reportFilters = (filters: CatchFilters & { isFavorited: boolean }) =>
  qmAmpli.journalInsightsFilterDefined({
    journal_insights_filter_waterbodies: orAll(filters.waterbodies),
    journal_insights_filter_species: orAll(filters.species),
    journal_insights_filter_date_range: [filters.timeRange || 'all'],
    ...(filters.isFavorited && { journal_insights_filter_is_favorited: true }),
  });

export const reportOpening = (category: 'all' | 'waterbodies' | 'species' | 'date_range') =>
  void qmAmpli.journalInsightsFiltersViewed({ journal_insights_filter_category: category });
