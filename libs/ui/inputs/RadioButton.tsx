import { cn } from '@libs/ui/cn';
import { Text } from '@libs/ui/Text';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { useProgress } from '@libs/ui/useProgress';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle } from 'react-native-reanimated';

interface Props {
  label?: string;
  value: boolean;
  /** It shows the new value once `commit` is called, or when `value` changes. */
  onPress: (value: boolean, commit: () => void) => void;
  noMargin?: boolean;
}

const timing = { duration: 300, easing: Easing.inOut(Easing.exp) };

/** A ring with a dot. Each goes on and off by itself, so screen readers call it a checkbox. */
export const RadioButton = ({ label, value, onPress, noMargin = false }: Props) => {
  const { colors } = useStyledTheme();
  const [isOn, setOn] = useState(value);
  const [followed, follow] = useState(value);
  if (value !== followed) {
    follow(value);
    setOn(value);
  }
  const progress = useProgress(isOn, timing);
  const dot = useAnimatedStyle(() => ({ transform: [{ scale: progress.get() }] }));

  return (
    <Pressable
      testID="RadioButton"
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      aria-checked={isOn}
      onPress={() => onPress(!isOn, () => setOn(!isOn))}
      className={cn('flex-row items-center gap-1.75', !noMargin && 'py-2.5')}
    >
      <View
        className="size-6.25 items-center justify-center rounded-full border-2"
        style={{ borderColor: colors.gray }}
      >
        <Animated.View className="size-3.5 rounded-full bg-icon-brand-01" style={dot} />
      </View>
      {!!label && (
        <View className="shrink">
          <Text>{label}</Text>
        </View>
      )}
    </Pressable>
  );
};
