import { Front } from '@libs/platform/dialogs/Front';
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { useWindowDimensions } from 'react-native';

/** On a tablet a sheet stands in the middle, with the screen to both sides. */
const SHEET_MAX_WIDTH = 600;

/** How far a sheet stays from each side of the window. */
export const useSheetMargin = (least = 0) =>
  Math.max(least, (useWindowDimensions().width - SHEET_MAX_WIDTH) / 2);

/** A sheet with the screen to both sides ends above the tabs; on a phone it covers them whole. */
export const useSheetBottom = () => {
  const tabBar = useContext(BottomTabBarHeightContext) ?? 0;
  return useSheetMargin() > 0 ? tabBar : 0;
};

/** For every bottom sheet. By itself it would lie behind modal screens, and pass for one slider with screen readers. */
export const sheetProps = {
  containerComponent: Front,
  accessible: false,
  accessibilityRole: null,
  accessibilityLabel: null,
} as const;
