import { IonIcon } from '@libs/ui/icons';
import { normalize } from '@libs/ui/theme/normalize';
import { theme } from '@libs/ui/theme/palette';
import { useTheme } from '@libs/ui/theme/useTheme';
import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

interface Props {
  /** From 0, pointing down, to 1, pointing up. */
  progress: SharedValue<number>;
  size?: number;
  color?: string;
}

export const Chevron = ({ progress, size = normalize(24), color }: Props) => {
  const { selectThemeColor } = useTheme();
  const { neutrals } = theme.colors;
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${progress.get() * Math.PI}rad` }] }));
  return (
    <View className="size-[30px] items-center justify-center rounded-full">
      <Animated.View style={turned}>
        <IonIcon
          testID="arrowIcon"
          name="chevron-down"
          size={size}
          color={color ?? selectThemeColor({ light: neutrals[12], dark: neutrals['02'] })}
        />
      </Animated.View>
    </View>
  );
};
