import { IconButton, type IconButtonProps } from '@libs/ui/buttons/iconButton/IconButton';
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

export interface PingHandle {
  triggerPingAnimation: () => void;
}

type Props = IconButtonProps & { pingRef: Ref<PingHandle>; iterations: number; delay: number };

const ring = { borderRadius: 90, backgroundColor: 'white' };

/** A round button that can draw the eye by rings that spread from it. */
export const PingingIconButton = ({ pingRef, iterations, delay, ...button }: Props) => {
  const spread = useSharedValue(0);
  useImperativeHandle(pingRef, () => ({
    triggerPingAnimation: () => {
      spread.set(0);
      spread.set(withDelay(delay, withRepeat(withTiming(1, { duration: 900 }), iterations)));
    },
  }));
  const ping = useAnimatedStyle(() => ({
    opacity: 0.7 * (1 - spread.get()),
    transform: [{ scale: 1 + 0.7 * spread.get() }],
  }));
  return (
    <View>
      <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, ring, ping]} />
      <IconButton borderRadius={90} {...button} />
    </View>
  );
};
