import { cn } from '@libs/ui/cn';
import { ModalWindow } from '@libs/ui/modals/ModalWindow';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Pressable, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  visible?: boolean;
  onClose: () => void;
  /** Its name, for screen readers. */
  label: string;
  /** Of the backdrop. Without it, the backdrop takes no taps. */
  dismissLabel?: string;
  /** At the foot of the screen, instead of in its middle. */
  isAtBottom?: boolean;
  className?: string;
  style?: ViewStyle;
  children: ReactNode;
}

/** A card over the dimmed screen. */
export const CardModal = ({
  visible = true,
  onClose,
  label,
  dismissLabel,
  isAtBottom,
  className,
  style,
  children,
}: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ModalWindow visible={visible} aria-label={label} onRequestClose={onClose}>
      <KeyboardAvoidingView
        behavior="padding"
        className={cn('flex-1 bg-black/50', isAtBottom ? 'justify-end' : 'justify-center px-6')}
        style={{ paddingTop: top }}
      >
        {!!dismissLabel && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={dismissLabel}
            onPress={onClose}
            className="absolute inset-0 outline-none"
          />
        )}
        <View
          className={cn(
            'w-full max-w-120 shrink self-center overflow-hidden bg-background-neutral-01 shadow-lg',
            isAtBottom ? 'rounded-t-2xl' : 'rounded-2xl',
            className,
          )}
          style={[isAtBottom && { paddingBottom: bottom }, style]}
        >
          {children}
        </View>
      </KeyboardAvoidingView>
    </ModalWindow>
  );
};
