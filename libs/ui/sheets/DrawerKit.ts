/** What drawers are built from. Members of this folder import each other directly. */
export { AnimatedCollapsibleHeader } from './AnimatedCollapsibleHeader';
export { CollapsibleScrollProvider, useCollapsibleScroll } from './CollapsibleScrollProvider';
export { CollapsibleTabBar, TAB_INDICATOR_SPRING_CONFIG } from './CollapsibleTabBar';
export { CollapsibleTabContent } from './CollapsibleTabContent';
export { CollapsibleTabView } from './CollapsibleTabView';
export { DefaultHeaderV2 } from './DefaultHeaderV2';
export { DrawerFooter, getFooterBottomPadding } from './DrawerFooter';
export { type DrawerFooterAction, DrawerFooterActions } from './DrawerFooterActions';
export { DrawerHandle } from './DrawerHandle';
export { DrawerHeader } from './DrawerHeader';
export {
  CAROUSEL_BOTTOM_PADDING,
  FADE_END,
  FADE_START,
  HEADER_HEIGHT,
  HEADER_SCROLL_DISTANCE,
  IMAGE_CAROUSEL_HEIGHT,
  SNAP_THRESHOLD,
  SUBHEADER_HEIGHT,
  TAB_BAR_HEIGHT,
  TAB_CONTENT_TOP_OFFSET,
} from './drawerLayout';
export { DrawerSolidBackground } from './DrawerSolidBackground';
export { DrawerSubSectionHeader } from './DrawerSubSectionHeader';
export { DrawerTabPressProvider, useDrawerTabPressContext } from './DrawerTabPressProvider';
export { FilterDrawerHeader } from './FilterDrawerHeader';
export { HeaderActions } from './HeaderActions';
export { SelectableGroup } from './SelectableGroup';
export {
  SimpleTabScrollProvider,
  useSimpleTabScroll,
  useSimpleTabScrollContext,
} from './SimpleTabScrollProvider';
export { StickyTabBar } from './StickyTabBar';
export { useCollapsibleScrollHandler, useCollapsibleTabScroll } from './useCollapsibleTabScroll';
export { useDrawerTabPress } from './useDrawerTabPress';
