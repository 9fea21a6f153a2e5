import { showAlert } from '@libs/platform/dialogs/dialogs';
import { signInWith } from '@libs/platform/services/identity';
import { IonIcon } from '@libs/ui/icons';
import { useColor, useThemeColors } from '@libs/ui/theme/useTheme';
import { Button } from '@libs/ui/UiKit';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { signInFailure } from '@/account/model/handleError';

import { useAuthRedesignTheme } from './AuthRedesignThemeContext';
import { GoogleLogo } from './GoogleLogo';

/** The session hears of the outcome by itself: see `onSignedIn`. */
const start = (provider: 'Apple' | 'Google') =>
  signInWith(provider).catch((error) => {
    console.error(`Could not sign in with ${provider}:`, error);
    return showAlert('Not signed in', signInFailure(error));
  });

const SocialButton = ({ provider, logo }: { provider: 'Apple' | 'Google'; logo: ReactNode }) => {
  const isRedesign = useAuthRedesignTheme();
  const colors = useThemeColors();
  return (
    <Button
      variant="neutral-04"
      size="large"
      fullWidth
      style={{ backgroundColor: isRedesign ? '#efeeeb' : colors['background-neutral-03'] }}
      onPress={() => void start(provider)}
    >
      <Button.Icon>{logo}</Button.Icon>
      <Button.Text style={isRedesign && { color: '#0b1513' }}>{`Continue with ${provider}`}</Button.Text>
    </Button>
  );
};

const Line = () => <View className="h-px flex-1 bg-border-neutral-01" />;

export const SocialAuthButtons = () => {
  const schemeColor = useColor('#000000', '#FFFFFF');
  const apple = useAuthRedesignTheme() ? '#000000' : schemeColor;
  return (
    <View className="gap-3">
      <SocialButton provider="Apple" logo={<IonIcon name="logo-apple" size={20} color={apple} />} />
      <SocialButton provider="Google" logo={<GoogleLogo size={18} />} />
      <View className="my-1 flex-row items-center gap-3">
        <Line />
        <Text className="font-secondary text-14 text-text-neutral-03">or</Text>
        <Line />
      </View>
    </View>
  );
};
