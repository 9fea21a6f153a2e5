import { isBrowser } from '@libs/platform/device/platformName';
import { useCallback, useEffect, useMemo, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { useCollapsibleScroll } from './CollapsibleScrollProvider';
import { TAB_BAR_HEIGHT } from './drawerLayout';
import type { ScrollHandle } from './useScrollViewRegistry';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export const useCollapsibleScrollHandler = (scrollY: SharedValue<number>) =>
  useCallback((event: ScrollEvent) => scrollY.set(event.nativeEvent.contentOffset.y), [scrollY]);

interface Options {
  /** How long a scroll must have ended before it decides about the header. */
  debounceMs?: number;
  paddingHorizontal?: number;
}

/** Hooks a tab's scroll view up with the drawer's header: give it the `scrollRef` and the `scrollViewProps`. */
export const useCollapsibleTabScroll = (key: string, options?: Options) => {
  const { debounceMs = 50, paddingHorizontal = 16 } = options ?? {};
  const { scrollY, headerScrollDistance, registerScrollView, setIsHeaderCollapsed } = useCollapsibleScroll();
  const followScroll = useCollapsibleScrollHandler(scrollY);
  const scrollRef = useCallback(
    (view: ScrollHandle | null) => registerScrollView(key, view),
    [key, registerScrollView],
  );

  const decision = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(decision.current), []);

  const scrollViewProps = useMemo(() => {
    const onScrollEnd = ({ nativeEvent }: ScrollEvent) => {
      const isPastHalf = nativeEvent.contentOffset.y >= headerScrollDistance / 2;
      // A drag often ends in momentum: only the last end counts.
      clearTimeout(decision.current);
      decision.current = setTimeout(() => setIsHeaderCollapsed(isPastHalf), debounceMs);
    };
    const onScroll = (event: ScrollEvent) => {
      followScroll(event);
      // Browsers don't report the end of a scroll: there it is the last event before a pause.
      if (isBrowser) onScrollEnd(event);
    };
    return {
      onScroll,
      onScrollEndDrag: onScrollEnd,
      onMomentumScrollEnd: onScrollEnd,
      showsVerticalScrollIndicator: false,
      contentContainerStyle: { paddingTop: headerScrollDistance + TAB_BAR_HEIGHT, paddingHorizontal },
    };
  }, [followScroll, headerScrollDistance, setIsHeaderCollapsed, debounceMs, paddingHorizontal]);

  return { scrollRef, scrollViewProps, headerScrollDistance };
};
