import { spokenValue } from '@libs/ui/spokenValue';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useProgress } from '@libs/ui/useProgress';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated, { Easing, interpolateColor, useAnimatedStyle } from 'react-native-reanimated';

import { ThumbText } from './ThumbText';
import { useSwitch } from './useSwitch';

interface Props {
  /** On is the right label. */
  value: boolean;
  onPress?: (value: boolean) => void;
  thumbTextOff: string;
  thumbTextOn: string;
  disabled?: boolean;
  /** For telling why it is disabled. */
  onDisabledPress?: () => void;
  /** Stands in the middle of its parent, `widthPercentage` wide. */
  renderContainer?: boolean;
  widthPercentage?: number;
}

const slide = { easing: Easing.bezier(0.42, 0, 1, 1) };
const fade = { easing: Easing.inOut(Easing.exp) };

/** A choice between two words, with a thumb that slides under the chosen one. */
export const WideToggle = ({
  value,
  onPress,
  thumbTextOff,
  thumbTextOn,
  disabled = false,
  onDisabledPress,
  renderContainer = false,
  widthPercentage = 50,
}: Props) => {
  const colors = useThemeColors();
  const [isOn, flip] = useSwitch(value, onPress);
  const position = useProgress(isOn, slide);
  const color = useProgress(isOn, fade);
  const [width, setWidth] = useState(0);

  const moving = useAnimatedStyle(() => ({ transform: [{ translateX: (position.get() * width) / 2 }] }));
  const inks = [colors['text-neutral-01'], colors['text-neutral-04']];
  const left = useAnimatedStyle(() => ({ color: interpolateColor(color.get(), [0, 1], inks) }));
  const right = useAnimatedStyle(() => ({ color: interpolateColor(1 - color.get(), [0, 1], inks) }));

  const toggle = (
    <Pressable
      accessibilityRole="switch"
      accessibilityLabel={`${thumbTextOff} or ${thumbTextOn}`}
      {...spokenValue(isOn ? thumbTextOn : thumbTextOff)}
      aria-checked={isOn}
      aria-disabled={disabled}
      className="w-full rounded-full bg-background-neutral-02 p-1"
      onPress={disabled ? onDisabledPress : flip}
    >
      <View className="flex-row items-center" onLayout={(event) => setWidth(event.nativeEvent.layout.width)}>
        <Animated.View
          className="absolute inset-y-0 left-0 w-1/2 rounded-full bg-background-neutral-03"
          style={moving}
        />
        <ThumbText className="w-1/2 py-2 text-center" style={left}>
          {thumbTextOff}
        </ThumbText>
        <ThumbText className="w-1/2 py-2 text-center" style={right}>
          {thumbTextOn}
        </ThumbText>
      </View>
    </Pressable>
  );
  return renderContainer ? (
    <View className="mx-auto" style={{ width: `${widthPercentage}%` }}>
      {toggle}
    </View>
  ) : (
    toggle
  );
};
