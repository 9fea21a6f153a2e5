import { IconsTdWhiteLogoImg, OnboardingQuillmereFishLogoImg } from '@libs/ui/assets/ImageAssets';
import { useBrand } from '@libs/ui/theme/useTheme';

const logos = {
  TD: { Logo: IconsTdWhiteLogoImg, name: 'Tandrel', ratio: 542 / 128 },
  QM: { Logo: OnboardingQuillmereFishLogoImg, name: 'Quillmere Fish', ratio: 792 / 128 },
};

/** By its height where it stands over a heading: the brands' names aren't equally long. */
type Size = { width: number; height?: undefined } | { height: number; width?: undefined };

/** The brand's name with its sign, in one colour. */
export const BrandLogo = ({ color = '#FFFFFF', ...size }: Size & { color?: string }) => {
  const { Logo, name, ratio } = logos[useBrand()];
  const width = size.width ?? size.height * ratio;
  return (
    <Logo
      accessibilityRole="image"
      accessibilityLabel={name}
      resizeMode="contain"
      style={{ width, maxWidth: '100%', height: width / ratio, tintColor: color, alignSelf: 'center' }}
    />
  );
};
