import { cutMiddle } from '@libs/common/format/texts';
import { hapticError } from '@libs/platform/device/haptics';
import { Button } from '@libs/ui/Button';
import { cn } from '@libs/ui/cn';
import { MaterialIcon, type MaterialIconName } from '@libs/ui/icons';
import { useAnnouncement } from '@libs/ui/useAnnouncement';
import { type ReactNode, useContext, useEffect } from 'react';
import { Pressable, Text, View } from 'react-native';

import { ToastContext } from './ToastContext';

/** In letters, for each line: some five lines on a small phone. */
const LONGEST = 140;

/** A text may name what was saved, deleted or refused, and a name may be of any length. */
const shorten = (text: ReactNode) =>
  typeof text === 'string'
    ? text
        .split('\n')
        .map((line) => cutMiddle(line, LONGEST))
        .join('\n')
    : text;

interface Variant {
  icon?: { name: MaterialIconName; className: string };
  frame: string;
  haptic?: () => void;
}

const variants = {
  success: {
    icon: { name: 'check-circle', className: 'text-2xl text-icon-success-01' },
    frame: 'border-border-success-01',
  },
  error: {
    icon: { name: 'error', className: 'text-2xl text-icon-danger-01' },
    frame: 'border-border-danger-01',
    haptic: hapticError,
  },
  default: { frame: 'border-border-neutral-03' },
} satisfies Record<string, Variant>;

export interface ToastProps {
  children: ReactNode;
  /** A button at the right, which needs both. */
  actionText?: string;
  onActionPress?: () => void;
  actionIsBelow?: boolean;
}

interface Props extends ToastProps {
  variant: keyof typeof variants;
  dismissible?: boolean;
  onClose?: () => void;
}

export const GenericToast = ({
  variant,
  children,
  actionText,
  onActionPress,
  actionIsBelow = false,
  dismissible = true,
  onClose,
}: Props) => {
  const { icon, frame, haptic }: Variant = variants[variant];
  const { hideToast } = useContext(ToastContext);
  useEffect(() => haptic?.(), [haptic]);
  useAnnouncement(children);
  return (
    <View
      className={cn(
        'flex-row items-center gap-3 rounded-lg border-2 bg-background-neutral-01 px-4 py-3',
        dismissible && 'pr-9',
        actionIsBelow && 'flex-col items-start',
        frame,
      )}
    >
      {icon && <MaterialIcon {...icon} />}
      <Text className="shrink font-primary text-16 leading-tight text-text-neutral-01">
        {shorten(children)}
      </Text>
      {actionText && onActionPress && (
        <Button
          variant="subtle-01"
          size="small"
          className={cn(!actionIsBelow && 'ml-auto')}
          onPress={onActionPress}
        >
          <Button.Text>{actionText}</Button.Text>
        </Button>
      )}
      {dismissible && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          hitSlop={6}
          className="absolute top-0 right-0 p-1.5 active:opacity-50"
          onPress={onClose ?? hideToast}
        >
          <MaterialIcon name="close" size={18} className="text-text-neutral-03" />
        </Pressable>
      )}
    </View>
  );
};
