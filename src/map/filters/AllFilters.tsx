import { platformName } from '@libs/platform/device/platformName';
import { FilterHeader } from '@libs/ui/filters/FilterHeader';
import { FilterSection } from '@libs/ui/filters/FilterSection';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ACCESS_OPTIONS, AMENITIES_OPTIONS, RAPIDS_OPTIONS } from '@/map/state/exploreFilters/options';
import { useExploreFilters } from '@/map/state/exploreFilters/useExploreFilters';

import { type Labels, optionsOf, withLabelToggled } from './filterRules';
import { useFilterAnalytics } from './useFilterAnalytics';

/** All filters on one screen. The map follows each press at once. */
export const AllFilters = () => {
  const { top, bottom } = useSafeAreaInsets();
  const { screenBackground } = useStyledTheme().colors;
  const {
    species,
    userFriendlyAttributes: labels,
    setUserFriendlyAttributes,
    setFilters,
  } = useExploreFilters();
  const { logDefined } = useFilterAnalytics();
  const chipsOf = (table: Labels) => ({
    options: optionsOf(table, labels),
    onChipPress: (label: string) => {
      const next = withLabelToggled(labels, label);
      setUserFriendlyAttributes(next);
      logDefined(species, next);
    },
  });
  return (
    // On iOS a modal screen begins below the status bar.
    <View
      className="flex-1"
      style={{ backgroundColor: screenBackground, paddingTop: platformName === 'ios' ? 0 : top }}
    >
      <FilterHeader
        title="Filters"
        hasActiveFilters={species.length + labels.length > 0}
        onClear={() => setFilters({ species: [], userFriendlyAttributes: [] })}
      />
      <ScrollView
        contentContainerClassName="w-full max-w-150 gap-6 self-center px-4 pt-4"
        contentContainerStyle={{ paddingBottom: bottom + 24 }}
      >
        <FilterSection title="Access" {...chipsOf(ACCESS_OPTIONS)} />
        <FilterSection title="Amenities" {...chipsOf(AMENITIES_OPTIONS)} />
        <FilterSection title="Maximum Rapid Class" rowSize={3} {...chipsOf(RAPIDS_OPTIONS)} />
      </ScrollView>
    </View>
  );
};
