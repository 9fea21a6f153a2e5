import { usePulse } from '@libs/ui/usePulse';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

interface Props {
  width: number;
  height: number;
  isPulsing: boolean;
}

/** Where the first photo of a strip will be. */
export const StripPlaceholder = ({ width, height, isPulsing }: Props) => {
  const pulse = usePulse({ isOn: isPulsing });
  const style = useAnimatedStyle(() => ({ opacity: 0.3 + 0.3 * pulse.get() }));
  return (
    <Animated.View
      role="progressbar"
      accessibilityLabel="Loading photos"
      style={[{ width, height, borderRadius: 12, backgroundColor: '#D1D5DB' }, style]}
    />
  );
};
