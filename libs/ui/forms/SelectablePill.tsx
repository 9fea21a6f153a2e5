import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useProgress } from '@libs/ui/useProgress';
import { ActivityIndicator, Pressable } from 'react-native';
import Animated, { Easing, interpolateColor, useAnimatedStyle } from 'react-native-reanimated';

interface Props {
  value: string;
  isSelected?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  /** Shows that its value is on the way. */
  loading?: boolean;
}

const fade = { duration: 300, easing: Easing.ease };

export const SelectablePill = ({
  value,
  isSelected = false,
  onPress,
  disabled = false,
  loading = false,
}: Props) => {
  const colors = useThemeColors();
  const progress = useProgress(isSelected, fade);
  const isMissing = value === 'N/A';
  const chosen = colors['text-accent-on-accent-01'];
  const fills = [colors['background-neutral-02'], colors['background-accent-01']];
  const inks = [colors[isMissing ? 'text-neutral-02' : 'text-brand-02'], chosen];
  const box = useAnimatedStyle(() => ({ backgroundColor: interpolateColor(progress.get(), [0, 1], fills) }));
  const label = useAnimatedStyle(() => ({ color: interpolateColor(progress.get(), [0, 1], inks) }));
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={value}
      aria-checked={isSelected}
      aria-busy={loading}
      disabled={disabled || !onPress}
      hitSlop={4}
      onPress={onPress}
      className="active:opacity-80"
    >
      <Animated.View
        className="min-h-9 flex-row items-center justify-center gap-2 rounded-full px-4 py-1.5"
        style={box}
      >
        {loading ? (
          <ActivityIndicator
            accessibilityLabel="Loading"
            accessibilityHint="Loading value..."
            color={isSelected ? chosen : colors[isMissing ? 'text-neutral-02' : 'text-neutral-01']}
            style={{ transform: [{ scale: 0.75 }] }}
          />
        ) : (
          <Animated.Text className="font-secondary-700 text-sm" style={label}>
            {value}
          </Animated.Text>
        )}
      </Animated.View>
    </Pressable>
  );
};
