import { normalize } from '@libs/ui/theme/normalize';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

/** Stands where content is loading. */
export const PulsingPlaceholder = () => {
  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.set(withRepeat(withTiming(1, { duration: 1000, easing: Easing.ease }), -1, true));
  }, [opacity]);
  const pulsing = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const backgroundColor = useThemeColors()['background-neutral-03'];
  return (
    <Animated.View
      aria-label="Loading"
      aria-busy
      style={[{ width: '100%', height: normalize(50), borderRadius: normalize(5), backgroundColor }, pulsing]}
    />
  );
};
