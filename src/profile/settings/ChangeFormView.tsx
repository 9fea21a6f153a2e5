import { useHasChanged, useUnfinished } from '@libs/common/app/useUnfinished';
import { TextLink } from '@libs/ui/buttons/TextLink';
import { ErrorText } from '@libs/ui/display/ErrorText';
import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import { Button } from '@libs/ui/UiKit';
import { useState } from 'react';
import { Keyboard, type TextInput, View } from 'react-native';

import { Hint, Page } from '@/profile/parts/Page';

export interface ChangeField {
  /** Stands over the input. */
  placeholder: string;
  value: string;
  onChange: (text: string) => void;
  returnKeyType: 'next' | 'done';
  isPasswordField?: boolean;
}

interface Props {
  fields: ChangeField[];
  submitText: string;
  onSubmit: () => void;
  isSubmitting?: boolean;
  formError?: string;
  onForgotPasswordPress?: () => void;
}

/** The form that changes one thing of the account. Its passwords are shown and hidden together. */
export const ChangeFormView = ({
  fields,
  submitText,
  onSubmit,
  isSubmitting,
  formError,
  onForgotPasswordPress,
}: Props) => {
  const [inputs] = useState(() => fields.map(() => ({ current: null as TextInput | null })));
  const [isObscured, setObscured] = useState(true);
  const [focused, setFocused] = useState<TextInput | null>();

  useUnfinished(useHasChanged(fields.map(({ value }) => value)));

  const goOn = (index: number) => {
    const next = inputs[index + 1];
    if (next) return next.current?.focus();
    onSubmit();
    return Keyboard.dismiss();
  };

  return (
    <Page isForm>
      <View className="gap-4 rounded-xl bg-background-neutral-03 p-4">
        {fields.map(({ placeholder, value, onChange, returnKeyType, isPasswordField }, index) => (
          <View key={placeholder} className="gap-2">
            <Hint>{placeholder}</Hint>
            <CustomTextInputField
              designType="underline"
              hideLabel
              accessibilityLabel={placeholder}
              autoCorrect={false}
              clearButtonMode="while-editing"
              returnKeyType={returnKeyType}
              submitBehavior="submit"
              secureTextEntry={isPasswordField}
              isObscured={isObscured}
              icon={isObscured ? 'eye-off' : 'eye'}
              handleVisibilityPress={() => setObscured(!isObscured)}
              inputRef={inputs[index]}
              currentRef={focused}
              value={value}
              onFocus={() => setFocused(inputs[index]?.current)}
              onChangeText={onChange}
              onSubmitEditing={() => goOn(index)}
            />
          </View>
        ))}
        {onForgotPasswordPress && (
          <View className="flex-row justify-end">
            <TextLink label="Forgot Password?" onPress={onForgotPasswordPress} className="self-start py-1" />
          </View>
        )}
        {!!formError && <ErrorText className="text-14">{formError}</ErrorText>}
      </View>
      <Button size="large" fullWidth disabled={isSubmitting} onPress={onSubmit}>
        <Button.Text>{submitText}</Button.Text>
      </Button>
    </Page>
  );
};
