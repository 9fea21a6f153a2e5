import type { ScreenProps } from '@libs/ui/navigation/routes';

import { AuthFooterLink } from './AuthFooterLink';
import { AuthInput } from './AuthInput';
import { AuthLayout } from './AuthLayout';
import { AuthSubmitButton } from './AuthSubmitButton';
import { emailInput } from './CredentialInputs';
import { FormMessage } from './FormMessage';
import { useResetPasswordForm } from './useResetPasswordForm';

export const ResetPassword = ({ navigation }: ScreenProps<'ResetPassword'>) => {
  // Whoever has left in the meantime must not be sent back once more.
  const leave = () => navigation.isFocused() && navigation.goBack();
  const { form, loading, formError, formSuccessMessage, handleResetPasswordSubmit } =
    useResetPasswordForm(leave);
  const submit = () => void (loading || form.handleSubmit(handleResetPasswordSubmit)());
  return (
    <AuthLayout heading="Reset Password" showLogo={false} showTerms={false}>
      <AuthInput
        {...emailInput}
        name="email"
        control={form.control}
        error={form.formState.errors.email}
        placeholder="Email"
        returnKeyType="done"
        onSubmitEditing={submit}
      />
      {!!formError && <FormMessage text={formError} />}
      {!!formSuccessMessage && <FormMessage isSuccess text={formSuccessMessage} />}
      <AuthSubmitButton label="Reset Password" loading={loading && !formSuccessMessage} onPress={submit} />
      <AuthFooterLink message="Remembered your password?" linkText="Log In" onPress={leave} />
    </AuthLayout>
  );
};
