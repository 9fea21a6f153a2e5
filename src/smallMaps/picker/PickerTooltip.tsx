import { TooltipBubble } from '@libs/ui/display/TooltipBubble';
import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

interface Props {
  text: string;
  /** Goes for good once the user has understood. */
  isShown: boolean;
  /** Above the middle of the map. */
  raisedBy: number;
}

export const PickerTooltip = ({ text, isShown, raisedBy }: Props) => {
  const scale = useSharedValue(0);
  useEffect(() => {
    scale.set(withSpring(isShown ? 1 : 0, { damping: 15, stiffness: 120 }));
  }, [scale, isShown]);
  const grown = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return (
    <Animated.View
      pointerEvents="none"
      style={[
        {
          position: 'absolute',
          bottom: '50%',
          left: 0,
          right: 0,
          alignItems: 'center',
          marginBottom: raisedBy,
        },
        grown,
      ]}
    >
      <TooltipBubble text={text} />
    </Animated.View>
  );
};
