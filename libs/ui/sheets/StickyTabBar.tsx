import type { ReactNode } from 'react';
import Animated, { clamp, useAnimatedStyle } from 'react-native-reanimated';

import { useCollapsibleScroll } from './CollapsibleScrollProvider';

/** Rises with the content until it reaches the top of the drawer, and stays there. */
export const StickyTabBar = ({ children }: { children: ReactNode }) => {
  const { scrollY, headerScrollDistance } = useCollapsibleScroll();
  const style = useAnimatedStyle(() => ({
    transform: [{ translateY: -clamp(scrollY.get(), 0, headerScrollDistance) }],
    zIndex: scrollY.get() >= headerScrollDistance ? 10 : 1,
  }));
  return <Animated.View style={style}>{children}</Animated.View>;
};
