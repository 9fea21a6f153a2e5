import { FormScrollView } from '@libs/ui/forms/FormScrollView';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Dimensions, Image, type ImageSourcePropType, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AuthTerms } from './AuthTerms';

/** Measured once: a keyboard that opens makes some windows smaller. */
const bandHeight = Dimensions.get('window').height / 3;

const TERMS_ROOM = 120;

/** On a low screen the terms would cover the way to the log-in, and the page would look complete without it. */
const isLow = Dimensions.get('window').height < 700;

const looks = {
  'background-neutral-01': 'bg-background-neutral-01',
  'background-neutral-02': 'bg-background-neutral-02',
};

export interface AuthPageProps {
  heading?: string;
  description?: string;
  showTerms?: boolean;
  children: ReactNode;
}

interface Props extends AuthPageProps {
  background: keyof typeof looks;
  backgroundImage: ImageSourcePropType;
  logo?: ReactNode;
}

/** A sign-in screen: a picture that fades into the page, the form in its middle, and the terms at its foot. */
export const AuthPage = ({
  background,
  backgroundImage,
  logo,
  heading,
  description,
  showTerms = true,
  children,
}: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  const color = useThemeColors()[background];
  return (
    <View className={`flex-1 ${looks[background]}`}>
      <View
        aria-hidden
        pointerEvents="none"
        className="absolute inset-x-0 top-0"
        style={{ height: bandHeight }}
      >
        <Image source={backgroundImage} resizeMode="cover" className="size-full" />
        <LinearGradient
          colors={[`${color}00`, `${color}66`, `${color}CC`, color]}
          locations={[0, 0.25, 0.5, 0.72]}
          style={{ position: 'absolute', left: 0, right: 0, bottom: 0, height: bandHeight * 1.15 }}
        />
      </View>
      <FormScrollView bottomSpace={showTerms && !isLow ? TERMS_ROOM - bottom : 0}>
        <View
          className={`w-full max-w-110 grow justify-center self-center px-6 pb-4 ${isLow ? 'gap-3' : 'gap-4'}`}
          style={{ paddingTop: top + (isLow ? 16 : 24) }}
        >
          {logo}
          {heading && (
            <Text
              accessibilityRole="header"
              className="text-center font-primary-600 text-24 text-text-neutral-01"
            >
              {heading}
            </Text>
          )}
          {description && (
            <Text className="text-center font-secondary text-14 text-text-neutral-02">{description}</Text>
          )}
          {children}
          {showTerms && isLow && <AuthTerms />}
        </View>
      </FormScrollView>
      {showTerms && !isLow && (
        <View
          className={`absolute inset-x-0 bottom-0 pt-3 ${looks[background]}`}
          style={{ paddingBottom: bottom + 16 }}
        >
          <AuthTerms />
        </View>
      )}
    </View>
  );
};
