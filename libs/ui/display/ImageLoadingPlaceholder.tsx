import { useThemeColors, useColor } from '@libs/ui/theme/useTheme';
import { type ReactNode, useEffect } from 'react';
import type { DimensionValue } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

interface Props {
  /** Not scaled. */
  height?: DimensionValue;
  width?: DimensionValue;
  children?: ReactNode;
}

/** Stands where a picture or a card is loading. */
export const ImageLoadingPlaceholder = ({ height = '100%', width = '100%', children }: Props) => {
  const colors = useThemeColors();
  const shades = useColor(
    ['#dddddd', '#a4a4a4'],
    [colors['background-neutral-03'], colors['background-neutral-04']],
  );
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(
      withRepeat(withSequence(withTiming(1, { duration: 2000 }), withTiming(0, { duration: 1000 })), -1),
    );
  }, [progress]);
  const pulsing = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], shades),
  }));
  return (
    <Animated.View
      aria-busy
      aria-label="Loading"
      style={[{ height, width, borderRadius: 5, alignItems: 'center', justifyContent: 'center' }, pulsing]}
    >
      {children}
    </Animated.View>
  );
};
