import { IconsTdWhiteLogoImg, OnboardingQuillmereFishLogoImg } from '@libs/ui/assets/ImageAssets';
import { useBrand } from '@libs/ui/theme/useTheme';

const logos = {
  TD: { Logo: IconsTdWhiteLogoImg, name: 'Tandrel', ratio: 542 / 128 },
  QM: { Logo: OnboardingQuillmereFishLogoImg, name: 'Quillmere Fish', ratio: 934 / 128 },
};

/** The brand's name with its sign, in one colour. */
export const BrandLogo = ({ width, color = '#FFFFFF' }: { width: number; color?: string }) => {
  const { Logo, name, ratio } = logos[useBrand()];
  return (
    <Logo
      accessibilityRole="image"
      accessibilityLabel={name}
      resizeMode="contain"
      style={{ width, height: width / ratio, tintColor: color, alignSelf: 'center' }}
    />
  );
};
