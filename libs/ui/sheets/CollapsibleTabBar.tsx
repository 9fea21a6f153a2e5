import { cn } from '@libs/ui/cn';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useEffect, useRef, useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import Animated, {
  scrollTo,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';

import {
  computeTabBarScrollOffset,
  getTabBarContentWidth,
  TAB_BAR_HORIZONTAL_PADDING,
  type TabLayout,
} from './tabBarScroll';

export const TAB_INDICATOR_SPRING_CONFIG = { damping: 70, stiffness: 650 };

interface TabRoute {
  key: string;
  title: string;
}

interface Props {
  routes: readonly TabRoute[];
  activeIndex: number;
  onTabPress: (index: number) => void;
  /** Shown beside the titles, by the tabs' keys: counts, mostly. */
  badges?: Readonly<Record<string, string | number | undefined>>;
}

export const CollapsibleTabBar = ({ routes, activeIndex, onTabPress, badges }: Props) => {
  const colors = useThemeColors();
  const [layouts, setLayouts] = useState<(TabLayout | undefined)[]>([]);
  const [viewportWidth, setViewportWidth] = useState(0);
  const currentScrollX = useRef(0);
  const scrollX = useSharedValue(0);
  const indicatorX = useSharedValue(0);
  const indicatorWidth = useSharedValue(0);
  const row = useAnimatedRef<Animated.ScrollView>();

  const noteScroll = (x: number) => {
    currentScrollX.current = x;
  };
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollX.set(contentOffset.x);
    scheduleOnRN(noteScroll, contentOffset.x);
  });

  const noteTab = (index: number, { x, width }: TabLayout) => {
    // The indicator starts under the active tab. Only later it springs.
    if (index === activeIndex && !layouts[index]) {
      indicatorX.set(x);
      indicatorWidth.set(width);
    }
    setLayouts((old) => Object.assign([...old], { [index]: { x, width } }));
  };

  useEffect(() => {
    const tab = layouts[activeIndex];
    if (!tab || viewportWidth <= 0) return;
    indicatorX.set(withSpring(tab.x, TAB_INDICATOR_SPRING_CONFIG));
    indicatorWidth.set(withSpring(tab.width, TAB_INDICATOR_SPRING_CONFIG));
    const target = computeTabBarScrollOffset({
      tabX: tab.x,
      tabWidth: tab.width,
      viewportWidth,
      currentScrollX: currentScrollX.current,
      contentWidth: getTabBarContentWidth(layouts.at(-1)),
    });
    if (target === undefined || Math.abs(target - currentScrollX.current) <= 1) return;
    currentScrollX.current = target;
    scheduleOnUI(() => scrollTo(row, target, 0, false));
  }, [activeIndex, layouts, viewportWidth, indicatorX, indicatorWidth, row]);

  const indicator = useAnimatedStyle(() => ({
    left: TAB_BAR_HORIZONTAL_PADDING + indicatorX.get() - scrollX.get(),
    width: indicatorWidth.get(),
  }));

  return (
    <View
      accessibilityRole="tablist"
      className="overflow-hidden border-b border-border-neutral-01 bg-background-neutral-01"
      onLayout={(event) => setViewportWidth(event.nativeEvent.layout.width)}
    >
      <Animated.ScrollView
        ref={row}
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        scrollEventThrottle={16}
        onScroll={onScroll}
        contentContainerStyle={{ paddingHorizontal: TAB_BAR_HORIZONTAL_PADDING }}
      >
        {routes.map(({ key, title }, index) => {
          const isActive = index === activeIndex;
          const ink = isActive ? 'text-text-brand-01' : 'text-text-neutral-03';
          return (
            <Pressable
              key={key}
              accessibilityRole="tab"
              aria-selected={isActive}
              onPress={() => onTabPress(index)}
              onLayout={(event) => noteTab(index, event.nativeEvent.layout)}
              className="flex-row items-center justify-center gap-1 px-4 py-3 active:opacity-50"
            >
              <Text className={cn('font-primary-500 text-15', ink)}>{title}</Text>
              {badges?.[key] !== undefined && (
                <View className="rounded-full bg-background-neutral-03 px-2">
                  <Text className={cn('font-secondary-700 text-xs', ink)}>{badges[key]}</Text>
                </View>
              )}
            </Pressable>
          );
        })}
      </Animated.ScrollView>
      <Animated.View
        pointerEvents="none"
        style={[
          { position: 'absolute', bottom: 0, height: 4, backgroundColor: colors['border-accent-01'] },
          indicator,
        ]}
      />
    </View>
  );
};
