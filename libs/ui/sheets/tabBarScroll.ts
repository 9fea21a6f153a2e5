import { clamp } from '@libs/common/format/numbers';

/** Left free at both ends of the row of tabs. */
export const TAB_BAR_HORIZONTAL_PADDING = 4;
/** How much of the next tab shows beside one that was scrolled into view: a hint that there is more. */
export const TAB_BAR_TAB_PEEK_WIDTH = 48;

export interface TabLayout {
  x: number;
  width: number;
}

/** The row's width, by its last tab. */
export const getTabBarContentWidth = (last?: TabLayout) =>
  last ? last.x + last.width + TAB_BAR_HORIZONTAL_PADDING : 0;

interface Row {
  tabX: number;
  tabWidth: number;
  viewportWidth: number;
  currentScrollX: number;
  contentWidth: number;
}

/** Where the row must be scrolled to so that a tab shows, or nothing when it already does. */
export const computeTabBarScrollOffset = ({
  tabX,
  tabWidth,
  viewportWidth,
  currentScrollX,
  contentWidth,
}: Row) => {
  const tabEnd = tabX + tabWidth;
  if (viewportWidth <= 0) return undefined;
  if (tabX >= currentScrollX && tabEnd <= currentScrollX + viewportWidth) return undefined;

  let start = tabX < currentScrollX ? tabX - TAB_BAR_TAB_PEEK_WIDTH : currentScrollX;
  if (tabEnd > start + viewportWidth) start = tabEnd + TAB_BAR_TAB_PEEK_WIDTH - viewportWidth;
  return clamp(start, 0, contentWidth - viewportWidth);
};
