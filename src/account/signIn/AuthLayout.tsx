import { pictureFiles } from '@libs/ui/assets/pictureFiles';
import { useBrand, useColor, useThemeColors } from '@libs/ui/theme/useTheme';

import { AuthPage, type AuthPageProps } from './AuthPage';
import { BrandLogo } from './BrandLogo';

const pictures = {
  TD: { light: 'onboarding_splash-td.jpg', dark: 'signup-bg.jpg' },
  QM: { light: 'onboarding_splash-qm.jpg', dark: 'onboarding_splash-qm.jpg' },
} as const;

interface Props extends AuthPageProps {
  showLogo?: boolean;
}

export const AuthLayout = ({ showLogo = true, ...props }: Props) => {
  const { light, dark } = pictures[useBrand()];
  const logoColor = useColor(useThemeColors()['text-brand-01'], '#FFFFFF');
  return (
    <AuthPage
      {...props}
      background="background-neutral-02"
      backgroundImage={pictureFiles[useColor(light, dark)]}
      logo={showLogo && <BrandLogo width={180} color={logoColor} />}
    />
  );
};
