import { cn } from '@libs/ui/cn';
import { usePulse } from '@libs/ui/usePulse';
import { View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

interface Props {
  isRecording: boolean;
  /** Its colour. */
  className: string;
}

/** Pulses while the recording runs. */
export const StatusDot = ({ isRecording, className }: Props) => {
  const pulse = usePulse({ isOn: isRecording });
  const fading = useAnimatedStyle(() => ({ opacity: isRecording ? 1 - 0.7 * pulse.get() : 1 }));
  return (
    <Animated.View
      accessible
      accessibilityRole="image"
      accessibilityLabel={isRecording ? 'Route tracking is active' : 'Route tracking is paused'}
      style={fading}
    >
      <View className={cn('size-3 rounded-full', className)} />
    </Animated.View>
  );
};
