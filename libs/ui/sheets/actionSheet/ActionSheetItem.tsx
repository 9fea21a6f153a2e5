import { cn } from '@libs/ui/cn';
import type { ReactNode } from 'react';
import { Pressable } from 'react-native';

import { ActionVariant } from './ActionVariant';
import { useCloseActionSheet } from './CloseActionSheet';

/** What an action opens must not lie under a sheet that still fades out. */
const FADE_MS = 200;

interface Props {
  onPress: () => void;
  /** "danger" colours the icon and the title. */
  variant?: 'default' | 'danger';
  showDivider?: boolean;
  accessibilityLabel?: string;
  closeOnPress?: boolean;
  children?: ReactNode;
}

export const ActionSheetItem = ({
  onPress,
  variant = 'default',
  showDivider = false,
  accessibilityLabel,
  closeOnPress = true,
  children,
}: Props) => {
  const close = useCloseActionSheet();
  const press = () => {
    if (!closeOnPress) {
      onPress();
      return;
    }
    close();
    setTimeout(onPress, FADE_MS);
  };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={press}
      className={cn(
        'min-h-16 flex-row items-center gap-3 px-4 py-3 active:opacity-70',
        showDivider && 'border-t border-border-neutral-02/35',
      )}
    >
      <ActionVariant value={variant}>{children}</ActionVariant>
    </Pressable>
  );
};
