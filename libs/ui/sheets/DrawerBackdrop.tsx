import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { isBrowser } from '@libs/platform/device/platformName';
import { DoubleTapCover } from '@libs/platform/dialogs/DoubleTapCover';

/** With a keyboard, Escape closes a sheet, and Enter does nothing here. */
const noTabStop = isBrowser && { accessibilityRole: null, accessibilityLabel: null };

/** Dims what lies behind an open sheet. A press on it closes the sheet. */
export const DrawerBackdrop = (props: BottomSheetBackdropProps) => (
  <>
    <BottomSheetBackdrop {...props} {...noTabStop} appearsOnIndex={0} disappearsOnIndex={-1} opacity={0.5} />
    <DoubleTapCover />
  </>
);
