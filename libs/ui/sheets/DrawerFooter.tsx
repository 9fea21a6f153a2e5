import { BottomSheetFooter, type BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Clear of the system's own bar, which not every phone has. */
export const getFooterBottomPadding = (bottomInset: number) => (bottomInset > 0 ? bottomInset + 5 : 24);

interface Props {
  /** What the sheet hands to its footer. */
  sheet: BottomSheetFooterProps;
  children: ReactNode;
}

/** Stays at the lower edge of the screen while the drawer moves. */
export const DrawerFooter = ({ sheet, children }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheetFooter {...sheet}>
      <View
        className="w-full bg-background-neutral-01 px-4 pt-3"
        style={{ paddingBottom: getFooterBottomPadding(bottom) }}
      >
        {children}
      </View>
    </BottomSheetFooter>
  );
};
