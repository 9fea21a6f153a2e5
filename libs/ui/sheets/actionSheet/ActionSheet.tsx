import { isBrowser } from '@libs/platform/platformName';
import { ThemeScope } from '@libs/ui/theme/ThemeScope';
import { useScheme } from '@libs/ui/theme/useTheme';
import type { ReactNode } from 'react';
import { Modal, Pressable, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActionSheetItem } from './ActionSheetItem';
import {
  ActionSheetIcon,
  ActionSheetRightIcon,
  ActionSheetSubtitle,
  ActionSheetTitle,
} from './actionSheetParts';
import { CloseActionSheet, useCloseActionSheet } from './CloseActionSheet';

interface Props {
  visible: boolean;
  /** Every way out ends here; the owner then sets `visible` to false. */
  onClose: () => void;
  children: ReactNode;
}

const Root = ({ visible, onClose, children }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    // A browser's Modal hears the keyboard only after its animation.
    <Modal transparent visible={visible} animationType={isBrowser ? 'none' : 'fade'} onRequestClose={onClose}>
      {/* It draws elsewhere, out of reach of a scope around it. */}
      <ThemeScope scheme={useScheme()}>
        <CloseActionSheet value={onClose}>
          <View className="flex-1 justify-end">
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Close action sheet"
              onPress={onClose}
              className="absolute inset-0 bg-black/50"
            />
            <View
              accessibilityViewIsModal
              className="mx-4 w-auto max-w-120 gap-2 sm:w-full sm:self-center"
              style={{ marginBottom: bottom + 8 }}
            >
              {children}
            </View>
          </View>
        </CloseActionSheet>
      </ThemeScope>
    </Modal>
  );
};

const Items = ({ children }: { children: ReactNode }) => (
  <View className="overflow-hidden rounded-2xl bg-background-neutral-01">{children}</View>
);

const Cancel = ({ label = 'Cancel' }: { label?: string }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Cancel and close action sheet"
    onPress={useCloseActionSheet()}
    className="min-h-13 items-center justify-center rounded-2xl bg-background-neutral-01 active:opacity-70"
  >
    <Text className="font-primary-600 text-16 text-text-accent-01">{label}</Text>
  </Pressable>
);

/** Actions at the foot of the screen. Its parts are stacked like markup; `MoreActionsSheet` does it for a plain list. */
export const ActionSheet = Object.assign(Root, {
  Items,
  Item: ActionSheetItem,
  Icon: ActionSheetIcon,
  Title: ActionSheetTitle,
  Subtitle: ActionSheetSubtitle,
  RightIcon: ActionSheetRightIcon,
  Cancel,
});
