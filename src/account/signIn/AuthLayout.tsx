import { pictureFiles } from '@libs/ui/assets/pictureFiles';
import { useBrand, useColor, useThemeColors } from '@libs/ui/theme/useTheme';

import { AuthPage, type AuthPageProps } from './AuthPage';
import { BrandLogo } from './BrandLogo';

const pictures = { TD: 'paddling_guy.jpg', QM: 'fishing-girls.jpg' } as const;

interface Props extends AuthPageProps {
  showLogo?: boolean;
}

export const AuthLayout = ({ showLogo = true, ...props }: Props) => {
  const logoColor = useColor(useThemeColors()['text-brand-01'], '#FFFFFF');
  return (
    <AuthPage
      {...props}
      background="background-neutral-02"
      backgroundImage={pictureFiles[pictures[useBrand()]]}
      logo={showLogo && <BrandLogo height={42} color={logoColor} />}
    />
  );
};
