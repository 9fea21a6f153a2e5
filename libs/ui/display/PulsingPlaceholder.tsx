import { normalize } from '@libs/ui/theme/normalize';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { usePulse } from '@libs/ui/usePulse';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

/** Stands where content is loading. */
export const PulsingPlaceholder = () => {
  const pulse = usePulse();
  const pulsing = useAnimatedStyle(() => ({ opacity: pulse.get() }));
  const backgroundColor = useThemeColors()['background-neutral-03'];
  return (
    <Animated.View
      aria-label="Loading"
      role="progressbar"
      aria-busy
      style={[{ width: '100%', height: normalize(50), borderRadius: normalize(5), backgroundColor }, pulsing]}
    />
  );
};
