import { Text, View } from 'react-native';

import { type AveragesSeries, chartColors } from './chartModel';

const Item = ({ label, color, dashed = false }: { label: string; color: string; dashed?: boolean }) => (
  <View className="flex-row items-center gap-1">
    {dashed ? (
      <View className="w-4 flex-row justify-between">
        {[0, 1, 2].map((dot) => (
          <View key={dot} style={{ width: 3.5, height: 3.5, borderRadius: 2, backgroundColor: color }} />
        ))}
      </View>
    ) : (
      <View style={{ width: 14, height: 2.5, borderRadius: 2, backgroundColor: color }} />
    )}
    <Text selectable={false} className="font-secondary-500 text-10 text-text-neutral-03">
      {label}
    </Text>
  </View>
);

export const Legend = ({ averages }: { averages: readonly AveragesSeries[] }) => (
  <View testID="chartLegend" className="flex-row flex-wrap justify-center gap-x-3 gap-y-1">
    <Item label="Ideal" color={chartColors.ideal} />
    <Item label="Outside of ideal" color={chartColors.outside} />
    {averages.map(({ key, label }) => (
      <Item key={key} label={label} color={chartColors.averages} dashed={key !== 'mean'} />
    ))}
    <Item label="Forecast" color={chartColors.ideal} dashed />
  </View>
);
