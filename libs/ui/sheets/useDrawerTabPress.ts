import { useContext, useState } from 'react';

import { DrawerHostContext } from './DrawerHostContext';
import { useDrawerTabPressContext } from './DrawerTabPressProvider';
import { MapDrawerRefContext } from './MapDrawerRefContext';
import type { SheetRef } from './SheetHandle';
import type { ScrollViewRegistry } from './useScrollViewRegistry';

/** Until the content of a tab that was just shown can be scrolled. */
const CONTENT_READY_MS = 150;

interface Options extends Pick<ScrollViewRegistry, 'scrollTabToPosition'> {
  routes: readonly { key: string }[];
  /** Shown before any press. */
  firstIndex?: number;
  /** Where a tab is scrolled to after a press. */
  getScrollY?: () => number;
  /** How high another tab raises the drawer. */
  maxSnapIndex?: number;
  snapToIndex?: (index: number) => void;
  drawerRef?: SheetRef;
  /** Also for a press on the active tab. */
  onTabChange?: (index: number, key: string) => void;
}

/** Holds a drawer's active tab. Another tab raises the drawer; the active one scrolls back to its top. */
export const useDrawerTabPress = ({
  routes,
  firstIndex = 0,
  scrollTabToPosition,
  getScrollY = () => 0,
  maxSnapIndex = 3,
  snapToIndex,
  drawerRef,
  onTabChange,
}: Options) => {
  const [activeIndex, setActiveIndex] = useState(firstIndex);
  const around = useDrawerTabPressContext();
  const mapDrawerRef = useContext(MapDrawerRefContext);
  const host = useContext(DrawerHostContext);

  const raise = () => {
    const snap = snapToIndex ?? around?.snapToIndex ?? host?.snapToIndex;
    if (snap) {
      snap(maxSnapIndex);
      return;
    }
    const refs = [drawerRef, around?.drawerRef, mapDrawerRef, host?.drawerRef];
    host?.setActiveSnapIndex(maxSnapIndex);
    refs.find((ref) => ref?.current)?.current?.snapToIndex(maxSnapIndex);
  };

  const handleIndexChange = (index: number) => {
    const key = routes[index]?.key;
    if (!key) return;
    // Taken now: the header may collapse while the drawer rises.
    const y = getScrollY();
    if (index === activeIndex) {
      onTabChange?.(index, key);
      requestAnimationFrame(() => scrollTabToPosition(key, y, true));
      return;
    }
    raise();
    requestAnimationFrame(() => {
      setActiveIndex(index);
      onTabChange?.(index, key);
      setTimeout(() => scrollTabToPosition(key, y, true), CONTENT_READY_MS);
    });
  };

  return { activeIndex, setActiveIndex, handleIndexChange };
};
