import { isBrowser } from '@libs/platform/device/platformName';
import { choiceState } from '@libs/ui/choiceState';
import { cn } from '@libs/ui/cn';
import { ErrorText } from '@libs/ui/display/ErrorText';
import { MaterialIcon } from '@libs/ui/icons';
import { PlainTextInput } from '@libs/ui/inputs/textField/PlainTextInput';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { type ComponentProps, useId, useState } from 'react';
import {
  type Control,
  type FieldError,
  type FieldPath,
  type FieldValues,
  useController,
} from 'react-hook-form';
import { Pressable, Text, View } from 'react-native';

interface Props<Values extends FieldValues> extends Omit<ComponentProps<typeof PlainTextInput>, 'ref'> {
  /** The form's field. */
  name: FieldPath<Values>;
  control: Control<Values>;
  label?: string;
  showPassword?: boolean;
  toggleShowPassword?: () => void;
  error?: FieldError;
}

export const AuthInput = <Values extends FieldValues>({
  name,
  control,
  label,
  showPassword = false,
  toggleShowPassword,
  error,
  secureTextEntry = false,
  autoCapitalize,
  testID,
  ...props
}: Props<Values>) => {
  const { field } = useController({ name, control });
  const errorId = useId();
  const [isFocused, setFocused] = useState(false);
  const placeholderColor = useThemeColors()['text-neutral-03'];
  return (
    <View className="gap-1.5">
      {label && <Text className="font-secondary-500 text-14 text-text-neutral-02">{label}</Text>}
      <View
        className={cn(
          'min-h-13 w-full flex-row items-center rounded-xl border bg-background-neutral-01',
          error ? 'border-text-danger-01' : 'border-border-neutral-01',
          // Around the whole field, with the button in it.
          isFocused && 'outline-2 outline-border-accent-02',
        )}
      >
        <PlainTextInput
          accessibilityLabel={label ?? props.placeholder}
          placeholderTextColor={placeholderColor}
          className="min-h-12 w-full rounded-xl px-4 outline-none font-secondary text-16 text-text-neutral-01"
          // Who sends the form with the Enter key may have to correct it.
          {...(isBrowser && { blurOnSubmit: false })}
          {...props}
          aria-describedby={error && errorId}
          // The form moves the focus to the first field that is wrong.
          ref={field.ref}
          value={field.value}
          onChangeText={field.onChange}
          onFocus={() => setFocused(true)}
          onBlur={() => {
            setFocused(false);
            field.onBlur();
          }}
          // A shown password is a text to the browser, which may send texts away to check their spelling.
          {...(secureTextEntry && { autoCorrect: false, spellCheck: false })}
          autoCapitalize={secureTextEntry ? 'none' : autoCapitalize}
          secureTextEntry={secureTextEntry && !showPassword}
          testID={testID}
        />
        {secureTextEntry && toggleShowPassword && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Toggle password visibility"
            {...choiceState(showPassword)}
            testID={testID && `${testID}.TOGGLE`}
            onPress={toggleShowPassword}
            className="size-12 items-center justify-center rounded-xl active:opacity-70"
          >
            <MaterialIcon
              name={showPassword ? 'visibility-off' : 'visibility'}
              size={24}
              className="text-text-neutral-03"
            />
          </Pressable>
        )}
      </View>
      {error?.message && (
        <ErrorText id={errorId} className="font-secondary text-14">
          {error.message}
        </ErrorText>
      )}
    </View>
  );
};
