import { useThemeColors, useColor } from '@libs/ui/theme/useTheme';
import { usePulse } from '@libs/ui/usePulse';
import type { ReactNode } from 'react';
import type { DimensionValue } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';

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
  const pulse = usePulse({ rise: 2000 });
  const pulsing = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(pulse.get(), [0, 1], shades),
  }));
  return (
    <Animated.View
      role="progressbar"
      aria-busy
      aria-label="Loading"
      style={[{ height, width, borderRadius: 5, alignItems: 'center', justifyContent: 'center' }, pulsing]}
    >
      {children}
    </Animated.View>
  );
};
