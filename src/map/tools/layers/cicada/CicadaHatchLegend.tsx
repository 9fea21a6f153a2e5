import { LinearGradient } from 'expo-linear-gradient';
import { Text, View } from 'react-native';

/** Warm soil at the top. In °F whatever the units, as the hatch is talked about. */
export const CicadaHatchLegend = () => (
  <View
    pointerEvents="none"
    className="absolute top-12 left-1 min-h-20 min-w-15 items-center gap-1 rounded-xl bg-[#122320BF] p-2 shadow-sm"
  >
    <Text className="font-secondary-700 text-13 text-white">°F</Text>
    <View className="flex-row gap-2">
      <LinearGradient
        colors={['#F59E42', '#EF4444', '#3B82F6']}
        style={{ width: 12, height: 100, borderRadius: 6 }}
      />
      <View className="w-6 justify-between">
        <Text className="font-secondary-700 text-[11px] text-white">66+</Text>
        <Text className="font-secondary-700 text-[10px] text-white">65</Text>
        <Text className="font-secondary-700 text-[10px] text-white">48</Text>
      </View>
    </View>
  </View>
);
