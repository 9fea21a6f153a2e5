import { windDirectionToRotationDegrees } from '@libs/common/geo/windDirections';
import { MaterialCommunityIcon } from '@libs/ui/icons';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

interface Props {
  visible: boolean;
  label?: string | null;
  /** Each change pops it in again. */
  animateKey?: number;
  /** Where the wind comes from, clockwise from north. */
  windDirectionDeg?: number | null;
  /** Of the arrow on the screen. Wins over the wind's direction. */
  arrowRotationDeg?: number | null;
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  bubble: { position: 'absolute' },
  reticle: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  // White alone would be lost on a pale map.
  tick: { position: 'absolute', backgroundColor: 'white', boxShadow: '0px 0px 2px #000000b3' },
});
const ticks = {
  top: { top: 0, width: 2, height: 16 },
  bottom: { bottom: 0, width: 2, height: 16 },
  left: { left: 0, width: 16, height: 2 },
  right: { right: 0, width: 16, height: 2 },
};

const pop = (smallest: number, duration: number) =>
  withSequence(
    withTiming(smallest, { duration: 80, easing: Easing.out(Easing.ease) }),
    withTiming(1, { duration, easing: Easing.out(Easing.exp) }),
  );

/** Marks the middle of the map, with what there is to say about that spot. It takes no touches. */
export const MapCrosshair = ({
  visible,
  label,
  animateKey = 0,
  windDirectionDeg,
  arrowRotationDeg,
}: Props) => {
  const opacity = useSharedValue(0);
  const reticleScale = useSharedValue(0.92);
  const labelScale = useSharedValue(0.9);
  useEffect(() => {
    opacity.set(withTiming(visible ? 1 : 0, { duration: 120 }));
    if (!visible) return;
    reticleScale.set(pop(0.82, 180));
    labelScale.set(pop(0.92, 160));
    // oxlint-disable-next-line react/exhaustive-effect-dependencies -- the key is there to run this again
  }, [visible, animateKey, opacity, reticleScale, labelScale]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const reticle = useAnimatedStyle(() => ({ transform: [{ scale: reticleScale.get() }] }));
  const bubble = useAnimatedStyle(() => ({ transform: [{ translateY: -48 }, { scale: labelScale.get() }] }));

  const rotation = Number.isFinite(arrowRotationDeg)
    ? arrowRotationDeg
    : windDirectionToRotationDegrees(windDirectionDeg);
  return (
    <Animated.View pointerEvents="none" aria-hidden={!visible} style={[styles.layer, fade]}>
      {visible && !!label && (
        <Animated.View style={[styles.bubble, bubble]}>
          <View className="flex-row items-center gap-1.5 rounded-lg bg-black/70 px-2.5 py-1.5">
            {rotation !== null && (
              <MaterialCommunityIcon
                name="navigation"
                size={12}
                color="white"
                style={{ transform: [{ rotate: `${rotation}deg` }] }}
              />
            )}
            <Text testID="MAP.CROSSHAIR" className="font-secondary-700 text-14 text-white">
              {label}
            </Text>
          </View>
        </Animated.View>
      )}
      <Animated.View style={[styles.reticle, reticle]}>
        <View className="size-2 rounded-full border-2 border-white" />
        {Object.entries(ticks).map(([side, place]) => (
          <View key={side} style={[styles.tick, place]} />
        ))}
      </Animated.View>
    </Animated.View>
  );
};
