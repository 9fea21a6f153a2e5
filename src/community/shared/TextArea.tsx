import { PlainTextInput } from '@libs/ui/inputs/textField/PlainTextInput';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { type TextInputProps, View } from 'react-native';

interface Props extends TextInputProps {
  accessibilityLabel: string;
  minHeight: number;
}

/** A filled field for some lines of text. */
export const TextArea = ({ minHeight, ...props }: Props) => (
  <View>
    <PlainTextInput
      multiline
      textAlignVertical="top"
      placeholderTextColor={useThemeColors()['text-neutral-03']}
      {...props}
      style={{ minHeight }}
      className="rounded-2xl bg-background-neutral-02 p-3 font-secondary text-16 text-text-neutral-01"
    />
  </View>
);
