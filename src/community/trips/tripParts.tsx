import { useUnits } from '@libs/common/units/useUnits';
import { Text, View, type ViewProps } from 'react-native';

import { type TripFigures, tripStats } from '@/community/model/tripStats';

/** A trip's distance, time, speed and conditions, as far as they are known. */
export const TripStats = ({ trip }: { trip: TripFigures }) => {
  const stats = tripStats(trip, useUnits().system);
  if (stats.length === 0) return null;
  return (
    <View className="flex-row flex-wrap items-baseline gap-x-1.5 px-4">
      {stats.map(({ value, unit }, index) => (
        <Text key={`${value}${unit}`} className="font-secondary text-12 text-text-neutral-03">
          <Text className="font-primary-700 text-16 text-text-accent-01">{value}</Text>
          {` (${unit})${index < stats.length - 1 ? '  ·' : ''}`}
        </Text>
      ))}
    </View>
  );
};

/** Lies over a route that was recorded on the water, not drawn. */
export const TrackedBadge = ({ style }: Pick<ViewProps, 'style'>) => (
  <View pointerEvents="none" className="absolute rounded-full bg-black/55 px-2.5 py-1" style={style}>
    <Text className="font-primary-600 text-12 text-white">Tracked</Text>
  </View>
);
