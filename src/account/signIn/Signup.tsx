import { useAmplitudeFeatureFlagVariant } from '@libs/data-access/experiments/featureFlags';
import { pictureFiles } from '@libs/ui/assets/pictureFiles';
import type { ScreenProps } from '@libs/ui/navigation/routes';

import { AuthLayout } from './AuthLayout';
import { AuthLayoutRedesign } from './AuthLayoutRedesign';
import { SignupForm } from './SignupForm';

interface Props {
  onLogin: () => void;
}

const SignupOriginal = ({ onLogin }: Props) => (
  <AuthLayout heading="Create your account">
    <SignupForm submitLabel="Sign Up" onLogin={onLogin} />
  </AuthLayout>
);

const SignupRedesign = ({ onLogin }: Props) => (
  <AuthLayoutRedesign
    backgroundImage={pictureFiles['signup-bg.jpg']}
    heading={'Find Places\nTo Paddle'}
    description="Free with your account: rivers, lakes, access points, and public land boundaries, plus conditions monitoring for your home water."
  >
    <SignupForm submitLabel="Create your account" emailPlaceholder="Email address" onLogin={onLogin} />
  </AuthLayoutRedesign>
);

export const Signup = ({ navigation }: ScreenProps<'Signup'>) => {
  const variant = useAmplitudeFeatureFlagVariant('signup-screen-redesign', 'control');
  // The splash screen still covers everything.
  if (variant === undefined) return null;
  const Variant = variant === 'treatment' ? SignupRedesign : SignupOriginal;
  return <Variant onLogin={() => navigation.navigate('Login')} />;
};
