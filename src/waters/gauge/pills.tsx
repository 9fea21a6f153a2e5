import { toDecimals } from '@libs/common/format/measures';
import { prettyNumber } from '@libs/common/format/numbers';
import { useUnits } from '@libs/common/units';
import type { IdealRange } from '@libs/ui/charts';
import { choiceState } from '@libs/ui/choiceState';
import { shadeReadableOn } from '@libs/ui/theme/contrast';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useProgress } from '@libs/ui/useProgress';
import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, View } from 'react-native';
import Animated, { Easing, interpolateColor, useAnimatedStyle } from 'react-native-reanimated';

import { formatReading, type GaugeMetric, type Reading } from './section/gaugeMetrics';
import { getStatusColor, spokenStatus, statusOfReading } from './section/rangeStatus';

interface BaseProps {
  value: string;
  unit?: string;
  icon?: ReactNode;
  /** Of a dot, and in a shade that can be read, of value and unit. */
  color?: string;
  isSelected?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  loading?: boolean;
  accessibilityLabel?: string;
}

const fading = { duration: 300, easing: Easing.ease };
const frame = {
  minHeight: 44,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 4,
  paddingHorizontal: 8,
  borderWidth: 1,
  borderRadius: 8,
} as const;

export const BasePill = ({
  value,
  unit = '',
  icon,
  color,
  isSelected = false,
  onPress,
  disabled,
  loading,
  accessibilityLabel,
}: BaseProps) => {
  const colors = useThemeColors();
  const progress = useProgress(isSelected, fading);
  const fills = [colors['background-neutral-04'], colors['background-brand-01']];
  const borders = [colors['border-neutral-02'], colors['border-brand-01']];
  const inks = color
    ? fills.map((fill) => shadeReadableOn(fill, color))
    : [colors[value === 'N/A' ? 'text-neutral-04' : 'text-neutral-02'], colors['text-brand-on-brand-01']];
  const box = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], fills),
    borderColor: interpolateColor(progress.get(), [0, 1], borders),
  }));
  const ink = useAnimatedStyle(() => ({ color: interpolateColor(progress.get(), [0, 1], inks) }));
  return (
    <Pressable
      accessibilityRole={onPress ? 'button' : 'image'}
      accessibilityLabel={accessibilityLabel}
      {...choiceState(onPress && isSelected)}
      disabled={disabled || !onPress}
      onPress={onPress}
      className="grow active:opacity-80"
    >
      <Animated.View style={[frame, box]}>
        {icon}
        {!!color && <View className="size-2 rounded-full" style={{ backgroundColor: color }} />}
        {loading ? (
          <ActivityIndicator
            accessibilityLabel="Please wait"
            accessibilityHint="Loading value..."
            style={{ transform: [{ scale: 0.75 }] }}
          />
        ) : (
          <Animated.Text numberOfLines={1} style={[{ fontFamily: 'Figtree-Bold', fontSize: 18 }, ink]}>
            {value}
            <Animated.Text style={{ fontSize: 12 }}>{` ${unit}`}</Animated.Text>
          </Animated.Text>
        )}
      </Animated.View>
    </Pressable>
  );
};

const pills = {
  flow: { name: 'Flow', text: (value: number) => prettyNumber(value), canFreeze: true },
  gageHeight: { name: 'Gage height', text: (value: number) => prettyNumber(value, 1), canFreeze: true },
  temperature: { name: 'Water temperature', text: (value: number) => toDecimals(value, 1), canFreeze: false },
};

interface Props extends Pick<BaseProps, 'isSelected' | 'onPress'> {
  metric: GaugeMetric;
  reading?: Reading | null;
  /** As it is stored. */
  idealRange?: IdealRange;
}

/** One reading of a gauge, in the colour of how it stands to the ideal range. */
export const ReadingPill = ({ metric, reading, idealRange, ...props }: Props) => {
  const units = useUnits();
  const { name, text, canFreeze } = pills[metric];
  const { raw, unit } = formatReading(metric, reading, units);
  const qualifiers = reading?.qualifiers ?? [];
  const without = canFreeze && qualifiers.some((each) => /ice/i.test(each ?? '')) ? 'ICE' : 'N/A';
  const value = raw === null ? without : text(raw);
  const status = statusOfReading(metric, reading, idealRange, units);
  return (
    <BasePill
      {...props}
      value={value}
      unit={unit}
      color={getStatusColor(status)}
      disabled={!reading?.amount && qualifiers.length === 0}
      accessibilityLabel={`${name} ${value} ${unit}${spokenStatus[status]}`}
    />
  );
};
