import { ThemeScope } from '@libs/ui/theme/ThemeScope';
import { Image, type ImageSourcePropType, StatusBar } from 'react-native';

import { AuthPage, type AuthPageProps } from './AuthPage';
import { AuthRedesignThemeContext } from './AuthRedesignThemeContext';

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
            source={require('../../../assets/tandrel/splash.png')}
            accessibilityRole="image"
            accessibilityLabel="Tandrel logo"
            className="size-[97px] self-center"
          />
        }
      />
    </ThemeScope>
  </AuthRedesignThemeContext>
);
