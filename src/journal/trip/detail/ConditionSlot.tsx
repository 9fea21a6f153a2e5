import { cn } from '@libs/ui/cn';
import { useCommitOnSave } from '@libs/ui/inputs/openEdits';
import { PlainTextInput } from '@libs/ui/inputs/textField/PlainTextInput';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useRef, useState } from 'react';
import { type KeyboardTypeOptions, Pressable, type TextInput, View } from 'react-native';

import { Muted } from '@/journal/trip/shared/controls';

import { FocusedSaveButton, focusFrame } from './FocusableInput';

interface Props {
  label: string;
  value: string;
  suffix?: string;
  /** Once the user leaves it, and only with a new text. */
  onChangeText: (text: string) => void;
  sanitize?: (text: string) => string;
  keyboardType?: KeyboardTypeOptions;
  accessibilityLabel?: string;
}

/** One value with its unit, edited where it stands. */
export const ConditionSlot = ({
  label,
  value,
  suffix,
  onChangeText,
  sanitize,
  keyboardType = 'numeric',
  accessibilityLabel = label,
}: Props) => {
  const colors = useThemeColors();
  const input = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  const [typed, setTyped] = useState<string>();
  const text = typed ?? value;
  const commit = () => text !== value && onChangeText(text);
  useCommitOnSave(commit);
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
            keyboardType={keyboardType}
            returnKeyType="done"
            placeholder={isFocused ? undefined : '—'}
            placeholderTextColor={colors['text-neutral-03']}
            value={text}
            onChangeText={(next) => setTyped(sanitize ? sanitize(next) : next)}
            onFocus={() => setFocused(true)}
            onBlur={() => {
              commit();
              setTyped(undefined);
              setFocused(false);
            }}
            className="h-8 p-0 font-secondary-500 text-18 text-text-neutral-01 outline-none"
          />
        </View>
        {!!text && !!suffix && <Muted>{suffix}</Muted>}
        {isFocused && <FocusedSaveButton inputRef={input} />}
      </View>
    </Pressable>
  );
};
