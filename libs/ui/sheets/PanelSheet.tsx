import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Pressable, ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CircleButton } from '../buttons/CircleButton';
import { ModalWindow } from '../modals/ModalWindow';

interface Props {
  visible: boolean;
  onClose: () => void;
  title: string;
  /** Of the cross, for screen readers. */
  closeLabel: string;
  /** Without it screen readers skip the backdrop. */
  backdropLabel?: string;
  /** On a second level of the panel. */
  onBack?: () => void;
  children: ReactNode;
}

/** A panel at the foot of a dimmed screen. It rises with the keyboard. */
export const PanelSheet = ({
  visible,
  onClose,
  title,
  closeLabel,
  backdropLabel,
  onBack,
  children,
}: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  const backdrop = backdropLabel
    ? ({ accessibilityRole: 'button', accessibilityLabel: backdropLabel } as const)
    : ({ 'aria-hidden': true, tabIndex: -1 } as const);
  return (
    <ModalWindow visible={visible} aria-label={title} onRequestClose={onClose}>
      <KeyboardAvoidingView behavior="padding" className="flex-1 justify-end" style={{ paddingTop: top }}>
        <Pressable {...backdrop} onPress={onClose} className="absolute inset-0 bg-black/50" />
        <View
          accessibilityViewIsModal
          className="w-full max-w-160 shrink self-center rounded-t-3xl bg-background-neutral-01"
          style={{ paddingBottom: bottom + 16 }}
        >
          <View className="flex-row items-center gap-3 p-4">
            {onBack && <CircleButton icon="chevron-left" accessibilityLabel="Back" onPress={onBack} />}
            <Text accessibilityRole="header" className="flex-1 font-primary-700 text-20 text-text-neutral-01">
              {title}
            </Text>
            <CircleButton icon="xmark" accessibilityLabel={closeLabel} hitSlop={10} onPress={onClose} />
          </View>
          <ScrollView
            keyboardShouldPersistTaps="handled"
            bounces={false}
            contentContainerClassName="gap-4 px-4"
          >
            {children}
          </ScrollView>
        </View>
      </KeyboardAvoidingView>
    </ModalWindow>
  );
};
