import { ampli } from '@libs/data-access/ampli';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { AuthFooterLink } from './AuthFooterLink';
import { AuthSubmitButton } from './AuthSubmitButton';
import { CredentialInputs } from './CredentialInputs';
import { FormMessage } from './FormMessage';
import { SocialAuthButtons } from './SocialAuthButtons';
import { useSignupForm } from './useSignupForm';

interface Props {
  submitLabel: string;
  emailPlaceholder?: string;
  onLogin: () => void;
}

/** What both sign-up screens hold. */
export const SignupForm = ({ submitLabel, emailPlaceholder, onLogin }: Props) => {
  const { form, loading, formError, showLoginLink, handleSignupSubmit, ...password } = useSignupForm();
  const submit = () => void (loading || form.handleSubmit(handleSignupSubmit)());
  useFocusEffect(useCallback(() => void ampli.signupViewed(), []));
  return (
    <>
      <SocialAuthButtons />
      <CredentialInputs
        {...password}
        form={form}
        isNewPassword
        emailPlaceholder={emailPlaceholder}
        onSubmit={submit}
      />
      {!!formError && <FormMessage text={formError} />}
      {showLoginLink && <AuthFooterLink message="" linkText="Log in instead" onPress={onLogin} />}
      <AuthSubmitButton label={submitLabel} loading={loading} onPress={submit} />
      <AuthFooterLink message="Already have an account?" linkText="Log in" onPress={onLogin} />
    </>
  );
};
