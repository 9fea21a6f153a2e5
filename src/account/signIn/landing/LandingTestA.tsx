import { OnboardingQuillmereTrustedPartnersImg } from '@libs/ui/assets/ImageAssets';

import { LandingHeading, LandingPage, type LandingProps, LandingPromise } from './LandingPage';

/** No screen shows it: who is not signed in begins at `Signup`. */
export const LandingTestA = ({ navigation }: LandingProps) => (
  <LandingPage navigation={navigation} button={{ variant: 'primary-01', fullWidth: true }}>
    <LandingHeading>{'Welcome to\nQuillmere Fish'}</LandingHeading>
    <LandingPromise />
    <OnboardingQuillmereTrustedPartnersImg
      accessibilityLabel="Our partners"
      resizeMode="contain"
      className="h-[250px] w-full max-w-[380px]"
    />
  </LandingPage>
);
