import { useUnits } from '@libs/common/units';
import { Text, View } from 'react-native';

import type { Water } from '@/waters/model/Water';

const Column = ({ label, lines }: { label: string; lines: readonly (string | null)[] }) => (
  <View className="flex-1 gap-0.5">
    <Text className="font-secondary-600 text-13 text-text-neutral-03">{label}</Text>
    <Text className="font-secondary-600 text-16 text-text-neutral-01">{lines.join('\n')}</Text>
  </View>
);

export const SubInfo = ({ water, isLoading }: { water: Water; isLoading: boolean }) => {
  const { states = [], waterType, length } = water;
  const { formatDistance } = useUnits();
  const miles = Number.parseFloat(String(length));
  return (
    <View className="flex-row gap-4">
      {states && <Column label={states.length > 1 ? 'States' : 'State'} lines={states} />}
      {waterType !== 'STILL_WATER' && (
        <Column
          label="River Length"
          lines={[
            Number.isFinite(miles)
              ? formatDistance(miles).formatted
              : `${length ?? (isLoading ? 'Loading' : '--')} ${formatDistance(null).unit}`,
          ]}
        />
      )}
    </View>
  );
};
