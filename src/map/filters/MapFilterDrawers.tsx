import { FilterSection } from '@libs/ui/filters/FilterSection';
import { FilterDrawer, MAP_FILTER_DRAWER_SNAP_POINTS } from '@libs/ui/sheets/FilterDrawer';
import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';

import { ACCESS_OPTIONS, AMENITIES_OPTIONS, RAPIDS_OPTIONS } from '@/map/state/exploreFilters/options';
import {
  FilterDrawerType,
  useExploreFilters,
  useExploreFilterStore,
} from '@/map/state/exploreFilters/useExploreFilters';

import { isRapidClass, optionsOf, withLabelToggled } from './filterRules';
import { SpeciesFilterDrawer } from './species/SpeciesFilterDrawer';
import { useFilterAnalytics } from './useFilterAnalytics';

const isNoRapidClass = (label: string) => !isRapidClass(label);

/** "Clear" reaches beyond a drawer's own chips: `clears` says how far. */
const attributeDrawers = [
  { type: FilterDrawerType.ACCESS, title: 'Access', table: ACCESS_OPTIONS, clears: isNoRapidClass },
  { type: FilterDrawerType.RAPIDS, title: 'Max Rapid Class', table: RAPIDS_OPTIONS, clears: () => true },
  { type: FilterDrawerType.AMENITIES, title: 'Amenities', table: AMENITIES_OPTIONS, clears: isNoRapidClass },
];

/** The drawers of the filters, of which one at most is open. */
export const MapFilterDrawers = () => {
  const store = useExploreFilterStore();
  const { activeDrawer, setActiveDrawer, species, setSpecies, ...filters } = useExploreFilters();
  const { userFriendlyAttributes: labels, setUserFriendlyAttributes: setLabels } = filters;
  const { logDefined } = useFilterAnalytics();
  const isFocused = useIsFocused();

  const sheetOf = (type: FilterDrawerType) => ({
    isOpen: isFocused && activeDrawer === type,
    onClose: () => {
      // The next one may be open by the time this one has slid away.
      if (store.getState().activeDrawer === type) setActiveDrawer(FilterDrawerType.NONE);
    },
  });
  return (
    <>
      <SpeciesFilterDrawer
        {...sheetOf(FilterDrawerType.SPECIES)}
        selected={species}
        setSelected={setSpecies}
        onDrawerDismissed={() => logDefined(species, labels)}
      />
      {attributeDrawers.map(({ type, title, table, clears }) => {
        const chosen = table.filter((label) => labels.includes(label));
        return (
          <FilterDrawer
            key={type}
            {...sheetOf(type)}
            title={title}
            snapPoints={MAP_FILTER_DRAWER_SNAP_POINTS}
            hasActiveFilters={labels.some(clears)}
            onClear={() => setLabels(labels.filter((label) => !clears(label)))}
          >
            <View className="px-4 pb-6">
              <FilterSection
                initialVisibleCount={12}
                options={optionsOf([...new Set([...chosen, ...table])], labels)}
                onChipPress={(label) => setLabels((current) => withLabelToggled(current, label))}
              />
            </View>
          </FilterDrawer>
        );
      })}
    </>
  );
};
