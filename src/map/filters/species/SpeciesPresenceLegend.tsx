import { Text, View } from 'react-native';

import { useExploreFilters } from '@/map/state/exploreFilters/useExploreFilters';
import { useMapLayersContext } from '@/map/state/MapLayersContext';

const Row = ({ dashes, text }: { dashes: number; text: string }) => (
  <View className="flex-row items-center gap-2">
    <View className="w-6 flex-row gap-0.75">
      {Array.from({ length: dashes }, (_, dash) => (
        <View key={dash} className="h-0.75 flex-1 rounded-full bg-[#22c55e]" />
      ))}
    </View>
    <Text className="font-secondary-500 text-12 text-white">{text}</Text>
  </View>
);

/** Explains the green waters while one species is chosen. The cicadas' legend has the same place, and goes first. */
export const SpeciesPresenceLegend = () => {
  const hasOne = useExploreFilters(({ species }) => species.length === 1);
  const hasCicadas = useMapLayersContext(({ visibilities }) => !!visibilities.cicadaHatch);
  if (!hasOne || hasCicadas) return null;
  return (
    <View
      pointerEvents="none"
      className="absolute top-12 left-1 gap-1 rounded-lg bg-black/70 p-2.5 shadow-md"
    >
      <Text className="font-primary-700 text-14 text-white">Presence</Text>
      <Row dashes={1} text="Verified" />
      <Row dashes={3} text="Unverified" />
    </View>
  );
};
