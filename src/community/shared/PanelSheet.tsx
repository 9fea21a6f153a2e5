import { ModalWindow } from '@libs/ui/modals/ModalWindow';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Pressable, ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LabelButton } from './BottomBar';
import { RoundButton } from './RoundButton';
import { TextLink } from './texts';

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
export const PanelSheet = ({ visible, onClose, title, closeLabel, backdropLabel, onBack, children }: Props) => {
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
            {onBack && <RoundButton icon="chevron-left" accessibilityLabel="Back" onPress={onBack} />}
            <Text accessibilityRole="header" className="flex-1 font-primary-700 text-20 text-text-neutral-01">
              {title}
            </Text>
            <RoundButton icon="xmark" accessibilityLabel={closeLabel} hitSlop={10} onPress={onClose} />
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

interface FilterProps extends Omit<Props, 'closeLabel'> {
  closeLabel?: string;
  onReset: () => void;
}

/** Holds rows of `PillChoices`. They take effect at once, so "Done" only closes. */
export const FilterSheet = ({ closeLabel = 'Close filters', onReset, children, ...sheet }: FilterProps) => (
  <PanelSheet closeLabel={closeLabel} {...sheet}>
    {children}
    <TextLink label="Reset filters" onPress={onReset} />
    <LabelButton fullWidth label="Done" accessibilityLabel="Apply filters" onPress={sheet.onClose} />
  </PanelSheet>
);
