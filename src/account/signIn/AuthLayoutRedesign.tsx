import { settings } from '@libs/settings';
import { ThemeScope } from '@libs/ui/theme/ThemeScope';
import { Image, type ImageSourcePropType, StatusBar } from 'react-native';

import { AuthPage, type AuthPageProps } from './AuthPage';
import { AuthRedesignThemeContext } from './AuthRedesignThemeContext';

const signs = {
  tandrel: require('../../../assets/tandrel/splash.png'),
  quillmere: require('../../../assets/quillmere/splash.png'),
};

interface Props extends AuthPageProps {
  backgroundImage: ImageSourcePropType;
}

/** Always in the paddling brand's dark look. */
export const AuthLayoutRedesign = (props: Props) => (
  <AuthRedesignThemeContext value>
    <ThemeScope scheme="dark" brand="TD">
      <StatusBar barStyle="light-content" />
      <AuthPage
        {...props}
        background="background-neutral-01"
        logo={
          <Image
            source={signs[settings.brand.id]}
            accessibilityRole="image"
            accessibilityLabel={`${settings.brand.name} logo`}
            className="size-[97px] self-center"
          />
        }
      />
    </ThemeScope>
  </AuthRedesignThemeContext>
);
