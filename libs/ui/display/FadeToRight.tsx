import { useThemeColors } from '@libs/ui/theme/useTheme';
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

/**
 * Lets content that is wider than its place run out into the background. No screen shows it: what is too wide
 * scrolls or is cut off.
 */
export const FadeToRight = ({ children, ...props }: ComponentProps<typeof View>) => {
  const background = useThemeColors()['background-neutral-01'];
  return (
    <View className="relative flex-1" {...props}>
      {children}
      <LinearGradient
        pointerEvents="none"
        colors={[`${background}00`, background]}
        start={{ x: 0.7, y: 0.5 }}
        end={{ x: 1, y: 0.5 }}
        style={{ position: 'absolute', top: 0, right: 0, bottom: 0, width: '25%', borderRadius: 8 }}
      />
    </View>
  );
};
