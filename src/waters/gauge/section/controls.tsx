import { useUnits } from '@libs/common/units';
import { cn } from '@libs/ui/cn';
import { IonIcon } from '@libs/ui/icons';
import { spokenValue } from '@libs/ui/spokenValue';
import { Pressable, Text, View } from 'react-native';

import { chipLabel, type GaugeMetric, gaugeMetricKeys } from './gaugeMetrics';

interface ChipsProps {
  metric: GaugeMetric;
  onChange: (metric: GaugeMetric) => void;
}

export const MetricChips = ({ metric, onChange }: ChipsProps) => {
  const units = useUnits();
  return (
    <View className="flex-row gap-1.5">
      {gaugeMetricKeys.map((key) => (
        <Pressable
          key={key}
          accessibilityRole="button"
          accessibilityLabel={`${chipLabel(key, units)} ${key === metric ? 'selected' : ''}`}
          hitSlop={{ top: 6, bottom: 6 }}
          onPress={() => onChange(key)}
          className={cn(
            'min-h-8 min-w-11 items-center justify-center rounded-full px-3 active:opacity-70',
            key === metric ? 'bg-background-accent-01' : 'bg-background-neutral-04',
          )}
        >
          <Text
            className={cn(
              'font-primary-500 text-13',
              key === metric ? 'text-text-on-accent-01' : 'text-text-neutral-01',
            )}
          >
            {chipLabel(key, units)}
          </Text>
        </Pressable>
      ))}
    </View>
  );
};

interface RangeProps {
  label: string;
  small: boolean;
  onPress: () => void;
}

export const RangeButton = ({ label, small, onPress }: RangeProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Select time range"
    {...spokenValue(label)}
    hitSlop={8}
    onPress={onPress}
    className="min-h-8 flex-row items-center gap-1 active:opacity-70"
  >
    <Text className={cn('font-primary-500 text-text-neutral-02', small ? 'text-13' : 'text-14')}>
      {label}
    </Text>
    <IonIcon name="chevron-down" size={small ? 14 : 16} className="text-text-neutral-02" />
  </Pressable>
);

export const OptionRow = ({
  label,
  value,
  onPress,
}: {
  label: string;
  value: string;
  onPress: () => void;
}) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`${label}, ${value}`}
    onPress={onPress}
    className="min-h-12 flex-row items-center gap-1 active:opacity-70"
  >
    <Text className="grow font-secondary-500 text-15 text-text-neutral-01">{label}</Text>
    <Text className="font-secondary text-15 text-text-neutral-03">{value}</Text>
    <IonIcon name="chevron-forward" size={18} className="text-text-neutral-03" />
  </Pressable>
);
