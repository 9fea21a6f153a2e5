import { Text } from '@libs/ui/Text';
import { normalize } from '@libs/ui/theme/normalize';
import { useProgress } from '@libs/ui/useProgress';
import { Pressable } from 'react-native';
import Animated, { Easing, useAnimatedStyle } from 'react-native-reanimated';

const rising = { duration: 150, easing: Easing.bezier(0.4, 0, 0.2, 1) };

interface Props {
  text?: string;
  isUp: boolean;
  /** How far it moves up. */
  rise: number;
  color?: string;
  height: number;
  onPress: () => void;
}

/** Stands in an empty field as its placeholder, and over it once the field is used. */
export const FloatingLabel = ({ text, isUp, rise, color, height, onPress }: Props) => {
  const progress = useProgress(isUp, rising);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: -progress.get() * rise }] }));
  return (
    <Animated.View
      style={[
        {
          position: 'absolute',
          zIndex: 1,
          left: normalize(10),
          top: normalize(10, 'height'),
          minHeight: 15,
          height,
          justifyContent: 'center',
        },
        moved,
      ]}
    >
      {/* The input itself is labelled, and the keyboard reaches it. */}
      <Pressable aria-hidden tabIndex={-1} accessible={false} onPress={onPress}>
        <Text style={{ color, lineHeight: normalize(20) }}>{text}</Text>
      </Pressable>
    </Animated.View>
  );
};
