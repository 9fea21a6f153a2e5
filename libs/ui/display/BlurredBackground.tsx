import { platformName } from '@libs/platform/device/platformName';
import { normalize } from '@libs/ui/theme/normalize';
import { ThemeContext } from '@libs/ui/theme/ThemeProvider';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { BlurView } from 'expo-blur';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';

const tints = {
  regular: 'regular',
  ultraThinMaterial: 'systemUltraThinMaterial',
  chromeMaterialDark: 'systemChromeMaterialDark',
  chromeMaterialLight: 'systemChromeMaterialLight',
} as const;

interface Props {
  /** Android draws a plain colour in place of the blur. */
  androidBgColor?: string;
  /** Of the plain colour only. */
  opacity?: number;
  /** From 1 to 10. */
  blurAmount?: number;
  blurType?: keyof typeof tints;
  /** At the top. */
  roundedBorders?: boolean;
}

/** Fills its parent, as the backdrop of a card over the screen. */
export const BlurredBackground = ({
  androidBgColor,
  opacity = 0.95,
  blurAmount = 10,
  blurType,
  roundedBorders = true,
}: Props) => {
  const { effectiveTheme } = useContext(ThemeContext);
  const colors = useThemeColors();
  const radius = roundedBorders ? normalize(25) : 0;
  const frame = [
    StyleSheet.absoluteFill,
    { overflow: 'hidden', borderTopLeftRadius: radius, borderTopRightRadius: radius } as const,
  ];
  if (platformName === 'android')
    return (
      <View
        style={[frame, { opacity, backgroundColor: androidBgColor ?? colors['background-neutral-01'] }]}
      />
    );
  return (
    <View style={frame}>
      <BlurView
        tint={tints[blurType ?? (effectiveTheme === 'dark' ? 'chromeMaterialDark' : 'chromeMaterialLight')]}
        intensity={Math.min(blurAmount * 10, 100)}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
};
