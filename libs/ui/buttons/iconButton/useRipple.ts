import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const start = { scale: 0.01, opacity: 0.12 };

/** A spot that grows under the finger and fades when it leaves. */
export const useRipple = () => {
  const scale = useSharedValue(start.scale);
  const opacity = useSharedValue(start.opacity);
  return {
    style: useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ scale: scale.get() }] })),
    grow: () => scale.set(withTiming(1, { duration: 225, easing: Easing.bezier(0, 0, 0.2, 1) })),
    fade: () =>
      opacity.set(
        withTiming(0, {}, (finished) => {
          if (!finished) return;
          scale.set(start.scale);
          opacity.set(start.opacity);
        }),
      ),
  };
};
