import { settings } from '@libs/settings';
import { View } from 'react-native';

import { BrandLogo } from '@/account';

/** The splash screen of the browser. */
export const SplashCover = () => (
  <View
    className="absolute inset-0 items-center justify-center"
    style={{ backgroundColor: settings.brand.splashColour }}
  >
    <BrandLogo width={220} />
  </View>
);
