import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

import type { Frame } from './spotlight';

/** How far the ring grows, in points. */
const REACH = 12;

/** A ring that grows out of the lit area and fades, again and again. */
export const Halo = ({ frame, radius }: { frame: Frame; radius: number }) => {
  const color = useThemeColors()['border-brand-03'];
  const growth = useSharedValue(0);
  useEffect(() => growth.set(withRepeat(withTiming(1, { duration: 1400 }), -1)), [growth]);
  const style = useAnimatedStyle(() => {
    const by = growth.get() * REACH;
    return {
      left: frame.x - by,
      top: frame.y - by,
      width: frame.width + 2 * by,
      height: frame.height + 2 * by,
      borderRadius: radius + by,
      opacity: 1 - growth.get(),
    };
  });
  return (
    <Animated.View
      pointerEvents="none"
      style={[{ position: 'absolute', borderWidth: 2, borderColor: color }, style]}
    />
  );
};
