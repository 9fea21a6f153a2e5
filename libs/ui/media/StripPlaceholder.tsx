import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

interface Props {
  width: number;
  height: number;
  isPulsing: boolean;
}

/** Where the first photo of a strip will be. */
export const StripPlaceholder = ({ width, height, isPulsing }: Props) => {
  const opacity = useSharedValue(0.3);
  useEffect(() => {
    if (isPulsing) opacity.set(withRepeat(withTiming(0.6, { duration: 1000 }), -1, true));
    else opacity.set(opacity.get());
  }, [isPulsing, opacity]);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View
      accessibilityLabel="Loading photos"
      style={[{ width, height, borderRadius: 12, backgroundColor: '#D1D5DB' }, style]}
    />
  );
};
