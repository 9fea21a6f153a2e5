import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

import type { AnimationProps } from './spotlight';

/** How far the ring grows, in points. */
const REACH = 12;

/** A ring that grows out of what it holds and fades, again and again. */
export const HaloAnimation = ({ radius, children }: AnimationProps) => {
  const color = useThemeColors()['border-brand-03'];
  const growth = useSharedValue(0);
  useEffect(() => growth.set(withRepeat(withTiming(1, { duration: 1400 }), -1)), [growth]);
  const style = useAnimatedStyle(() => {
    const by = growth.get() * REACH;
    return {
      top: -by,
      right: -by,
      bottom: -by,
      left: -by,
      borderRadius: radius + by,
      opacity: 1 - growth.get(),
    };
  });
  return (
    <View>
      {children}
      <Animated.View
        pointerEvents="none"
        style={[{ position: 'absolute', borderWidth: 2, borderColor: color }, style]}
      />
    </View>
  );
};
