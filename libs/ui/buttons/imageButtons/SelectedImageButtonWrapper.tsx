import { normalize } from '@libs/ui/theme/normalize';
import type { StyledThemeColor } from '@libs/ui/theme/styled/StyledTheme';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { type ComponentProps, useEffect } from 'react';
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

interface Props extends ComponentProps<typeof Animated.View> {
  isSelected: boolean;
  themeColor: StyledThemeColor;
}

/** A frame that lights up around the chosen picture, and swells at each change. */
export const SelectedImageButtonWrapper = ({ isSelected, themeColor, style, ...props }: Props) => {
  const color = useStyledTheme().colors[themeColor] ?? 'transparent';
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(isSelected ? 1 : 0, { duration: 250 }));
  }, [isSelected, progress]);
  const lit = useAnimatedStyle(() => ({
    borderColor: interpolateColor(progress.get(), [0, 1], ['transparent', color]),
    transform: [{ scale: interpolate(progress.get(), [0, 0.5, 1], [1, 1.05, 1]) }],
  }));
  return (
    <Animated.View
      {...props}
      style={[{ borderRadius: 10, borderWidth: normalize(2), overflow: 'hidden' }, style, lit]}
    />
  );
};
