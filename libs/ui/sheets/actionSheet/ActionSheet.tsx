import { ModalWindow } from '@libs/ui/modals/ModalWindow';
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';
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
    <ModalWindow aria-label="Actions" visible={visible} onRequestClose={onClose}>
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
    </ModalWindow>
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
