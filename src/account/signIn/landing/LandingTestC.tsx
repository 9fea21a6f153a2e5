import { OnboardingTandrelLandingPageScreenshotImg } from '@libs/ui/assets/ImageAssets';
import { useWindowDimensions } from 'react-native';

import { LandingPage, type LandingProps, LandingPromise } from './LandingPage';

/** No screen shows it: who is not signed in begins at `Signup`. */
export const LandingTestC = ({ navigation }: LandingProps) => (
  <LandingPage
    navigation={navigation}
    button={{ colorScheme: 'secondary', accessibilityLabel: 'Signup' }}
    loginLabel="Login"
  >
    <OnboardingTandrelLandingPageScreenshotImg
      aria-hidden
      resizeMode="contain"
      style={{ width: '100%', height: useWindowDimensions().height / 2 }}
    />
    <LandingPromise />
  </LandingPage>
);
