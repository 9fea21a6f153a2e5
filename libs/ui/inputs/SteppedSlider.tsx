import { hapticTick } from '@libs/platform/device/haptics';
import { normalize } from '@libs/ui/theme/normalize';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useState } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';

import { sliderKeys } from './sliderKeys';

interface Props {
  /** A whole number from 1 to `stops`, or 0 for no answer yet: the thumb stands hollow at the first step. */
  value: number;
  stops: number;
  onChange: (value: number) => void;
  /** The finger has let go. */
  onRelease?: () => void;
  /** Of the track up to the thumb. */
  color?: string;
  disabled?: boolean;
  accessibilityLabel?: string;
  /** What the value means, in words. */
  valueText?: string;
}

const thumb = normalize(20);
const track = normalize(9.5);

/** A scale of a few steps, for a finger, a mouse, the arrow keys and screen readers. */
export const SteppedSlider = ({
  value,
  stops,
  onChange,
  onRelease,
  color,
  disabled = false,
  accessibilityLabel,
  valueText = `${value} of ${stops}`,
}: Props) => {
  const colors = useThemeColors();
  const place = Math.max(value, 1);
  const [width, setWidth] = useState(0);
  const stepWidth = (width - thumb) / Math.max(stops - 1, 1);

  const moveTo = (target: number) => {
    const next = Math.min(Math.max(target, 1), stops);
    if (disabled || next === value) return;
    hapticTick();
    onChange(next);
  };
  const moveToX = ({ x }: { x: number }) => moveTo(Math.round((x - thumb / 2) / stepWidth) + 1);

  // Leaves drags up and down to the screen.
  const drag = Gesture.Pan()
    .enabled(!disabled)
    .activeOffsetX([-5, 5])
    .failOffsetY([-12, 12])
    .runOnJS(true)
    .onUpdate(moveToX)
    .onEnd(() => onRelease?.());
  const tap = Gesture.Tap()
    .enabled(!disabled)
    .runOnJS(true)
    .onEnd((touch) => {
      moveToX(touch);
      onRelease?.();
    });

  const left = useDerivedValue(
    () => withTiming((place - 1) * stepWidth, { duration: 100 }),
    [place, stepWidth],
  );
  const thumbPlace = useAnimatedStyle(() => ({ transform: [{ translateX: left.get() }] }));
  const filled = useAnimatedStyle(() => ({ width: left.get() + thumb / 2 }));

  return (
    <GestureDetector gesture={Gesture.Exclusive(drag, tap)}>
      <View
        {...sliderKeys((step) => moveTo(place + step))}
        accessibilityLabel={accessibilityLabel}
        aria-valuemin={1}
        aria-valuemax={stops}
        aria-valuenow={place}
        aria-valuetext={value ? valueText : 'No answer yet'}
        aria-disabled={disabled}
        tabIndex={disabled ? -1 : 0}
        onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
        className="h-11 w-full cursor-pointer justify-center"
      >
        <View className="overflow-hidden rounded-full bg-background-neutral-04" style={{ height: track }}>
          <Animated.View
            className="h-full bg-background-neutral-03"
            style={[filled, !!color && { backgroundColor: color }]}
          />
        </View>
        {Array.from({ length: stops }, (_, index) => index).map(
          (index) =>
            index > 0 &&
            index < stops - 1 &&
            index + 1 !== place && (
              <View
                key={index}
                className="absolute w-px bg-border-neutral-02"
                style={{ left: index * stepWidth + thumb / 2, height: track }}
              />
            ),
        )}
        {width > 0 && (
          <Animated.View
            className="absolute rounded-full border-2 shadow-sm"
            style={[
              {
                width: thumb,
                height: thumb,
                borderColor: colors[value ? 'background-neutral-01' : 'background-brand-01'],
                backgroundColor: colors[value ? 'background-brand-01' : 'background-neutral-01'],
              },
              thumbPlace,
            ]}
          />
        )}
      </View>
    </GestureDetector>
  );
};
