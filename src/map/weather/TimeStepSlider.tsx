import { sliderKeys } from '@libs/ui/inputs/sliderKeys';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const THUMB_RADIUS = 12;
const THUMB = 2 * THUMB_RADIUS;
const spring = { damping: 20, stiffness: 300, mass: 1, overshootClamping: true };

const styles = StyleSheet.create({
  track: { position: 'absolute', top: 8, left: 0, height: 8, borderRadius: 4 },
  tick: { position: 'absolute', top: 22, width: 2, height: 4, backgroundColor: '#ffffff99' },
  thumb: { width: THUMB, height: THUMB, borderRadius: THUMB_RADIUS, boxShadow: '0px 1px 3px #00000066' },
});

interface Props {
  /** The chosen step. */
  index: number;
  maxIndex: number;
  /** What screen readers say for it. */
  valueText: string;
  showTicks?: boolean;
  /** Each time that the finger reaches another step. */
  onValueChange: (index: number) => void;
  onSlidingComplete: (index: number) => void;
}

/** The thumb follows the finger on the animation thread. Only whole steps reach React. */
export const TimeStepSlider = ({
  index,
  maxIndex,
  valueText,
  showTicks,
  onValueChange,
  onSlidingComplete,
}: Props) => {
  const { accent, lightGray } = useStyledTheme().colors;
  const [trackWidth, setTrackWidth] = useState(0);
  const range = Math.max(trackWidth - THUMB, 1);
  const perStep = range / Math.max(maxIndex, 1);
  const position = useSharedValue(index);
  const start = useSharedValue(0);
  const released = useSharedValue(index);
  useEffect(() => {
    // It is on its way there already.
    if (released.get() !== index) position.set(index);
    released.set(index);
  }, [position, released, index]);

  const within = (step: number) => {
    'worklet';
    return Math.min(Math.max(step, 0), maxIndex);
  };
  const release = (at: number) => {
    'worklet';
    const step = Math.round(within(at));
    released.set(step);
    position.set(withSpring(step, spring));
    scheduleOnRN(onSlidingComplete, step);
  };
  const pan = Gesture.Pan()
    .minDistance(4)
    .onBegin(({ x }) => start.set(position.get() - x / perStep))
    .onUpdate(({ x }) => {
      const next = within(start.get() + x / perStep);
      if (Math.round(next) !== Math.round(position.get())) scheduleOnRN(onValueChange, Math.round(next));
      position.set(next);
    })
    .onEnd(() => release(position.get()));
  const tap = Gesture.Tap().onEnd(({ x }, isTap) => isTap && release((x - THUMB_RADIUS) / perStep));

  const filled = useAnimatedStyle(() => ({ width: THUMB_RADIUS + position.get() * perStep }));
  const thumbPlace = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() * perStep }] }));
  const ticks = showTicks && maxIndex > 0 ? Array.from({ length: maxIndex + 1 }, (_, step) => step) : [];
  return (
    <GestureDetector gesture={Gesture.Race(pan, tap)}>
      <View
        {...sliderKeys((steps) => onSlidingComplete(within(index + steps)))}
        accessibilityLabel="Time step slider"
        aria-valuemin={0}
        aria-valuemax={maxIndex}
        aria-valuenow={index}
        aria-valuetext={valueText}
        tabIndex={0}
        hitSlop={10}
        onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}
        className="mb-1.5 h-6 cursor-pointer"
      >
        {trackWidth > 0 && (
          <>
            <View style={[styles.track, { right: 0, backgroundColor: lightGray }]} />
            <Animated.View style={[styles.track, { backgroundColor: accent }, filled]} />
            {ticks.map((step) => (
              <View key={step} style={[styles.tick, { left: THUMB_RADIUS + step * perStep - 1 }]} />
            ))}
            <Animated.View style={[styles.thumb, { backgroundColor: accent }, thumbPlace]} />
          </>
        )}
      </View>
    </GestureDetector>
  );
};
