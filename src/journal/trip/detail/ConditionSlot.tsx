import { cn } from '@libs/ui/cn';
import { PlainTextInput } from '@libs/ui/inputs/textField/PlainTextInput';
import {
  type ConvertedDecimalOptions,
  useConvertedDecimalInput,
} from '@libs/ui/inputs/useConvertedDecimalInput';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useRef, useState } from 'react';
import { type KeyboardTypeOptions, Pressable, type TextInput, View } from 'react-native';

import { Muted } from '@/journal/trip/shared/controls';

import { FocusedSaveButton, focusFrame } from './FocusableInput';

interface Props extends ConvertedDecimalOptions {
  label: string;
  suffix?: string;
  sanitize?: (text: string) => string;
  keyboardType?: KeyboardTypeOptions;
  accessibilityLabel?: string;
}

/** One value with its unit, edited where it stands. */
export const ConditionSlot = ({
  label,
  suffix,
  sanitize = (text) => text,
  keyboardType,
  accessibilityLabel = label,
  ...number
}: Props) => {
  const colors = useThemeColors();
  const input = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  const { onFocus, onBlur, onChangeText, ...field } = useConvertedDecimalInput(number);
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={() => input.current?.focus()}
      className={cn('flex-1 px-3 py-2', focusFrame(isFocused))}
    >
      <Muted className="text-12">{label}</Muted>
      <View className="flex-row items-center gap-2">
        <View className="flex-1">
          <PlainTextInput
            ref={input}
            accessibilityLabel={accessibilityLabel}
            {...field}
            {...(keyboardType && { keyboardType })}
            returnKeyType="done"
            placeholder={isFocused ? undefined : '—'}
            placeholderTextColor={colors['text-neutral-03']}
            onChangeText={(text) => onChangeText(sanitize(text))}
            onFocus={() => {
              onFocus();
              setFocused(true);
            }}
            onBlur={() => {
              onBlur();
              setFocused(false);
            }}
            className="h-8 p-0 font-secondary-500 text-18 text-text-neutral-01 outline-none"
          />
        </View>
        {!!field.value && !!suffix && <Muted>{suffix}</Muted>}
        {isFocused && <FocusedSaveButton inputRef={input} />}
      </View>
    </Pressable>
  );
};
