import type { ScreenProps } from '@libs/ui/navigation/routes';
import { Pressable, Text } from 'react-native';

import { AuthFooterLink } from './AuthFooterLink';
import { AuthLayout } from './AuthLayout';
import { AuthSubmitButton } from './AuthSubmitButton';
import { CredentialInputs } from './CredentialInputs';
import { FormMessage } from './FormMessage';
import { SocialAuthButtons } from './SocialAuthButtons';
import { useLoginForm } from './useLoginForm';

export const Login = ({ navigation }: ScreenProps<'Login'>) => {
  const { form, loading, formError, handleLoginSubmit, ...password } = useLoginForm();
  const submit = () => void (loading || form.handleSubmit(handleLoginSubmit)());
  return (
    <AuthLayout heading="Welcome back">
      <SocialAuthButtons />
      <CredentialInputs
        {...password}
        form={form}
        onSubmit={submit}
        testIDs={{ email: 'LOGIN.EMAIL_INPUT', password: 'LOGIN.PASSWORD_INPUT' }}
      />
      <Pressable
        accessibilityRole="link"
        hitSlop={8}
        onPress={() => navigation.navigate('ResetPassword')}
        className="self-end active:opacity-70"
      >
        <Text className="font-secondary text-14 text-text-neutral-02 underline">Forgot Password?</Text>
      </Pressable>
      {!!formError && <FormMessage text={formError} />}
      <AuthSubmitButton
        label="Log in"
        accessibilityLabel="Login"
        testID="LOGIN.SUBMIT_BUTTON"
        loading={loading}
        onPress={submit}
      />
      <AuthFooterLink
        message="Don't have an account?"
        linkText="Sign Up"
        onPress={() => navigation.popTo('Signup')}
      />
    </AuthLayout>
  );
};
