import { OnboardingTandrelSplashBubblesImg } from '@libs/ui/assets/ImageAssets';
import { ThemeScope } from '@libs/ui/theme/ThemeScope';
import { Button } from '@libs/ui/UiKit';
import type { ComponentProps, ReactNode } from 'react';
import { Pressable, ScrollView, StatusBar, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BrandLogo } from '@/account/signIn/BrandLogo';

export interface LandingProps {
  /** Has the routes of `LandingNavigator`. */
  navigation: { navigate: (screen: 'Signup' | 'Login') => void };
}

interface Props extends LandingProps {
  /** The look of the sign-up button. */
  button: Omit<ComponentProps<typeof Button>, 'children' | 'onPress'>;
  loginLabel?: string;
  children: ReactNode;
}

/**
 * A picture with the brand's logo, room for what the app promises, and the two ways in. No screen shows it: who is
 * not signed in begins at `Signup`.
 */
export const LandingPage = ({ navigation, button, loginLabel, children }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ThemeScope scheme="dark">
      <StatusBar barStyle="light-content" />
      <View className="flex-1 bg-black">
        <OnboardingTandrelSplashBubblesImg resizeMode="cover" className="absolute size-full" />
        <ScrollView
          contentContainerClassName="grow items-center gap-8 px-6 pb-8"
          style={{ paddingTop: top + 48 }}
        >
          <BrandLogo height={47} />
          {children}
        </ScrollView>
        <View
          className="w-full max-w-110 items-center gap-4 self-center px-6 pt-3"
          style={{ paddingBottom: bottom + 20 }}
        >
          <Button size="large" {...button} onPress={() => navigation.navigate('Signup')}>
            <Button.Text>Sign up for Free</Button.Text>
          </Button>
          <Pressable
            accessibilityRole="link"
            accessibilityLabel={loginLabel}
            hitSlop={8}
            className="active:opacity-70"
            onPress={() => navigation.navigate('Login')}
          >
            <Text className="font-secondary text-16 text-white">
              Already have an account? <Text className="font-secondary-700 underline">Login</Text>
            </Text>
          </Pressable>
        </View>
      </View>
    </ThemeScope>
  );
};

export const LandingHeading = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" className="text-center font-primary-700 text-32 text-white">
    {children}
  </Text>
);

export const LandingPromise = () => (
  <Text className="text-center font-secondary text-18 text-white">
    {'Find places to paddle, view\nconditions & more, all in one app.'}
  </Text>
);
