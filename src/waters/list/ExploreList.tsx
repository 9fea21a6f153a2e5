import { ampli } from '@libs/data-access/ampli';
import { Button } from '@libs/ui/Button';
import { MaterialCommunityIcon } from '@libs/ui/icons';
import { useNavigation } from '@react-navigation/native';
import { Text, View } from 'react-native';

import { useExploreFilters } from '@/map/state/exploreFilters/useExploreFilters';
import { useWaterSearch } from '@/search';

import { RiverFlatList } from './RiverFlatList';
import { useWaterPages } from './useWaterPages';

/** The filters name what a water has as the tiles do, "boat_ramp"; the server wants "boatRamp". */
export const mapAttributes = (attributes: readonly string[]) =>
  attributes.map((attribute) => {
    const [key = '', value] = attribute.split('=');
    const name =
      key === 'max_rapid_class'
        ? 'maxClass'
        : key.replace(/_([a-z])/g, (_, letter: string) => letter.toUpperCase());
    return value ? `${name}=${value}` : name;
  });

/** The waters that the map's filters leave. */
export const ExploreList = () => {
  const navigation = useNavigation();
  const species = useExploreFilters((filters) => filters.species);
  const attributes = useExploreFilters((filters) => filters.attributes);
  const country = useWaterSearch((search) => search.selectedCountry) || 'US';
  const pages = useWaterPages({ species: [...species], attributes: mapAttributes(attributes), country });
  const backToMap = () => {
    navigation.goBack();
    ampli.mapViewToggled();
  };
  return (
    <View className="flex-1">
      <RiverFlatList
        {...pages}
        noResultsRender={
          <Text className="px-4 font-primary-700 text-18 text-text-neutral-01">No results.</Text>
        }
      />
      <View className="absolute bottom-6 self-center rounded-xl bg-background-neutral-01 shadow-md">
        <Button variant="subtle-01" onPress={backToMap}>
          <Button.Icon icon={(icon) => <MaterialCommunityIcon {...icon} name="map-outline" size={18} />} />
          <Button.Text>Map View</Button.Text>
        </Button>
      </View>
    </View>
  );
};
