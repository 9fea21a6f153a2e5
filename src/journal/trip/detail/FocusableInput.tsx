import { isBrowser } from '@libs/platform/device/platformName';
import { TextLink } from '@libs/ui/buttons/TextLink';
import { cn } from '@libs/ui/cn';
import { PlainTextInput } from '@libs/ui/inputs/textField/PlainTextInput';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { type RefObject, useRef, useState } from 'react';
import { Keyboard, type TextInput, type TextInputProps, View } from 'react-native';

/** Ends the typing. What that saves is the field's business. */
export const FocusedSaveButton = ({
  inputRef,
  className,
}: {
  inputRef: RefObject<TextInput | null>;
  className?: string;
}) => (
  <TextLink
    label="Save"
    hitSlop={4}
    className={className}
    // Leaving the field by keys saves as well, and takes this away.
    {...(isBrowser && { tabIndex: -1 })}
    onPress={() => {
      inputRef.current?.blur();
      Keyboard.dismiss();
    }}
  />
);

export const focusFrame = (isFocused: boolean) =>
  cn(
    'rounded-xl border',
    isFocused ? 'border-border-accent-01 bg-background-neutral-02' : 'border-transparent',
  );

interface Props extends TextInputProps {
  showSave?: boolean;
  containerClassName?: string;
}

/** Looks like text until it is tapped. Once the user types, nothing else changes it. */
export const FocusableInput = ({ value, showSave, containerClassName, className, ...input }: Props) => {
  const colors = useThemeColors();
  const ref = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  const [typed, setTyped] = useState<string>();
  return (
    <View className={cn(focusFrame(isFocused), containerClassName)}>
      <PlainTextInput
        placeholderTextColor={colors['text-neutral-03']}
        {...input}
        ref={ref}
        value={typed ?? value ?? ''}
        onChangeText={(text) => {
          if (isFocused) setTyped(text);
          input.onChangeText?.(text);
        }}
        onFocus={(event) => {
          setFocused(true);
          input.onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          setTyped(undefined);
          input.onBlur?.(event);
        }}
        className={cn('p-2 text-text-neutral-01 outline-none', isFocused && showSave && 'pr-13', className)}
      />
      {isFocused && showSave && <FocusedSaveButton inputRef={ref} className="absolute top-3 right-3" />}
    </View>
  );
};
