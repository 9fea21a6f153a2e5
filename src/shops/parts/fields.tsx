import { PlainTextInput } from '@libs/ui/inputs/textField/PlainTextInput';
import { useThemeColors } from '@libs/ui/UiKit';
import type { ReactNode } from 'react';
import { Text, type TextInputProps, View } from 'react-native';

export const Caption = ({ children }: { children: string }) => (
  <Text className="font-secondary-600 text-12 tracking-wider text-text-neutral-03 uppercase">{children}</Text>
);

export const Labeled = ({ label, children }: { label: string; children: ReactNode }) => (
  <View className="gap-2">
    <Caption>{label}</Caption>
    {children}
  </View>
);

const LINE_HEIGHT = 21;
const PADDING = 24;

interface Props extends TextInputProps {
  label: string;
  accessibilityLabel: string;
  /** How many show before anything is typed. */
  lines?: number;
}

export const LabeledTextField = ({ label, lines = 1, ...input }: Props) => (
  <Labeled label={label}>
    <PlainTextInput
      multiline={lines > 1}
      textAlignVertical={lines > 1 ? 'top' : 'center'}
      placeholderTextColor={useThemeColors()['text-neutral-03']}
      {...input}
      className="rounded-xl bg-background-neutral-02 px-4 py-3 font-secondary text-16 text-text-neutral-01"
      style={{ minHeight: lines * LINE_HEIGHT + PADDING }}
    />
  </Labeled>
);
