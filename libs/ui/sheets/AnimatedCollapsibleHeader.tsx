import type { ReactNode } from 'react';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';

import { useCollapsibleScroll } from './CollapsibleScrollProvider';

/** Shrinks, fades and lifts a drawer's header while the content under it scrolls up. */
export const AnimatedCollapsibleHeader = ({ children }: { children: ReactNode }) => {
  const { scrollY, headerScrollDistance, fadeEnd } = useCollapsibleScroll();
  const style = useAnimatedStyle(() => {
    const fall = (from: number, to: number, distance: number) =>
      interpolate(scrollY.get(), [0, distance], [from, to], Extrapolation.CLAMP);
    return {
      opacity: fall(1, 0, fadeEnd),
      height: fall(headerScrollDistance, 0, headerScrollDistance),
      transform: [{ translateY: fall(0, -10, headerScrollDistance) }],
    };
  });
  return <Animated.View style={[{ overflow: 'hidden' }, style]}>{children}</Animated.View>;
};
