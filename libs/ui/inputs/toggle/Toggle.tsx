import { Text, type TextProps } from '@libs/ui/Text';
import { readableOn } from '@libs/ui/theme/contrast';
import { normalize } from '@libs/ui/theme/normalize';
import type { StyledThemeColor } from '@libs/ui/theme/styled/StyledTheme';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { useProgress } from '@libs/ui/useProgress';
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import Animated, { Easing, interpolateColor, useAnimatedStyle } from 'react-native-reanimated';

import { ThumbText } from './ThumbText';
import { useSwitch } from './useSwitch';

interface Props {
  value: boolean;
  onPress?: (value: boolean) => void;
  leftLabel?: string;
  labelType?: TextProps['type'];
  /** Of the thumb when the switch is on. */
  themeColor?: StyledThemeColor;
  /** In the thumb, in place of a text. */
  thumbIcon?: ReactNode;
  thumbTextOff?: string;
  thumbTextOn?: string;
  /** Stands at the right half of its parent. */
  renderContainer?: boolean;
  accessibilityLabel?: string;
}

const thumb = normalize(22);
const travel = normalize(36) - normalize(15) - normalize(5);
const slide = { easing: Easing.bezier(0.42, 0, 1, 1) };
const tint = { ...slide, duration: 300 };

/** A small switch. No screen shows it: they use `PlatformSwitch`. */
export const Toggle = ({
  value,
  onPress,
  leftLabel,
  labelType = 'p4',
  themeColor = 'primary',
  thumbIcon,
  thumbTextOff,
  thumbTextOn,
  renderContainer = false,
  accessibilityLabel = leftLabel,
}: Props) => {
  const { colors } = useStyledTheme();
  const [isOn, flip] = useSwitch(value, onPress);
  const position = useProgress(isOn, slide);
  const color = useProgress(isOn, tint);
  const shades = [colors.alwaysAshGray, colors[themeColor] ?? colors.primary] as const;
  const ink = readableOn(shades[isOn ? 1 : 0], colors.alwaysDark, colors.alwaysLight);
  const moving = useAnimatedStyle(() => ({
    transform: [{ translateX: position.get() * travel }],
    backgroundColor: interpolateColor(color.get(), [0, 1], [...shades]),
  }));
  // The text changes while it can't be seen.
  const fading = useAnimatedStyle(() => ({ opacity: Math.abs(position.get() * 2 - 1) }));
  const toggle = (
    <Pressable
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isOn}
      hitSlop={10}
      className="flex-row items-center"
      onPress={flip}
    >
      {leftLabel && (
        <Text type={labelType} opacity={0.8} style={{ marginRight: normalize(7) }}>
          {leftLabel}
        </Text>
      )}
      <View
        className="justify-center"
        style={{
          width: normalize(36),
          height: normalize(8),
          marginVertical: (thumb - normalize(8)) / 2,
          borderRadius: normalize(50),
          backgroundColor: colors.gray,
        }}
      >
        <Animated.View
          style={[
            {
              position: 'absolute',
              left: 0,
              width: thumb,
              height: thumb,
              borderRadius: normalize(25),
              alignItems: 'center',
              justifyContent: 'center',
              boxShadow: '-1px 2px 2px #0000004D',
            },
            moving,
          ]}
        >
          {thumbIcon ?? (
            <ThumbText style={[{ color: ink }, fading]}>{isOn ? thumbTextOn : thumbTextOff}</ThumbText>
          )}
        </Animated.View>
      </View>
    </Pressable>
  );
  return renderContainer ? <View className="ml-auto w-1/2 items-start">{toggle}</View> : toggle;
};
