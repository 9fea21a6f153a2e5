import { Text, type TextProps } from '@libs/ui/Text';
import { normalize } from '@libs/ui/theme/normalize';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useProgress } from '@libs/ui/useProgress';
import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
import Animated, {
  createAnimatedComponent,
  interpolateColor,
  useAnimatedStyle,
} from 'react-native-reanimated';

const AnimatedText = createAnimatedComponent(Text);

interface Props extends Omit<ComponentProps<typeof Pressable>, 'children' | 'onPress' | 'style'> {
  text: string;
  /** Whether it is selected. */
  value?: boolean;
  onPress?: (text: string) => void;
  textProps?: TextProps;
}

/** A tag to select, which fades between its two looks. */
export const AnimatedTagButton = ({ text, value = false, onPress, textProps, ...props }: Props) => {
  const colors = useThemeColors();
  const progress = useProgress(value);
  const border = [colors['background-neutral-04'], colors['border-accent-02']];
  const fill = [`${colors['background-info-02']}00`, colors['background-info-02']];
  const ink = [colors['text-brand-01'], colors['text-brand-02']];
  const box = useAnimatedStyle(() => ({
    borderColor: interpolateColor(progress.get(), [0, 1], border),
    backgroundColor: interpolateColor(progress.get(), [0, 1], fill),
  }));
  const label = useAnimatedStyle(() => ({ color: interpolateColor(progress.get(), [0, 1], ink) }));
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={value}
      {...props}
      onPress={() => onPress?.(text)}
      className="active:opacity-80"
    >
      <Animated.View
        style={[
          {
            borderWidth: normalize(2),
            borderRadius: normalize(34),
            paddingHorizontal: normalize(12),
            paddingVertical: normalize(6, 'height'),
          },
          box,
        ]}
      >
        <AnimatedText {...textProps} style={[textProps?.style, label]}>
          {text}
        </AnimatedText>
      </Animated.View>
    </Pressable>
  );
};
