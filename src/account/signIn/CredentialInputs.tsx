import type { ComponentProps } from 'react';
import type { UseFormReturn } from 'react-hook-form';

import { AuthInput } from './AuthInput';
import type { Credentials } from './authSchemas';

/** For every field that takes an e-mail address. */
export const emailInput = {
  autoCapitalize: 'none',
  autoComplete: 'email',
  inputMode: 'email',
} satisfies Partial<ComponentProps<typeof AuthInput>>;

interface Props {
  form: UseFormReturn<Credentials>;
  showPassword: boolean;
  toggleShowPassword: () => void;
  onSubmit: () => void;
  emailPlaceholder?: string;
  /** Password managers suggest a strong one for a new account. */
  isNewPassword?: boolean;
  testIDs?: { email: string; password: string };
}

/** E-mail and password; the return key leads from one to the other, and then submits. */
export const CredentialInputs = ({
  form: { control, formState, setFocus },
  showPassword,
  toggleShowPassword,
  onSubmit,
  emailPlaceholder = 'Email',
  isNewPassword = false,
  testIDs,
}: Props) => (
  <>
    <AuthInput
      {...emailInput}
      name="email"
      control={control}
      error={formState.errors.email}
      placeholder={emailPlaceholder}
      autoCorrect={false}
      spellCheck={false}
      returnKeyType="next"
      submitBehavior="submit"
      onSubmitEditing={() => setFocus('password')}
      testID={testIDs?.email}
    />
    <AuthInput
      name="password"
      control={control}
      error={formState.errors.password}
      placeholder="Password"
      secureTextEntry
      showPassword={showPassword}
      toggleShowPassword={toggleShowPassword}
      autoComplete={isNewPassword ? 'new-password' : 'current-password'}
      returnKeyType="done"
      onSubmitEditing={onSubmit}
      testID={testIDs?.password}
    />
  </>
);
