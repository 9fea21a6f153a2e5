import { isTablet } from '@libs/platform/device/device';
import { isBrowser } from '@libs/platform/device/platformName';
import { timeSince } from '@libs/platform/pause';
import { normalize } from '@libs/ui/theme/normalize';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { type ComponentProps, type ReactNode, type Ref, useRef } from 'react';
import { Pressable, type StyleProp, type View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import { ButtonIcon, type ButtonIconLook, type Glyph } from './ButtonIcon';
import { useRipple } from './useRipple';

type Corner =
  | 'borderTopLeftRadius'
  | 'borderTopRightRadius'
  | 'borderBottomLeftRadius'
  | 'borderBottomRightRadius';

interface Frame extends Partial<Record<Corner, number>> {
  size?: number;
  color?: string;
  backgroundColor?: string;
  borderColor?: string;
  borderRadius?: number;
  /** The side of the frame, not scaled. */
  containerSize?: number;
  marginHorizontal?: number;
  marginVertical?: number;
  rippleColor?: string;
  animatedIconStyle?: StyleProp<AnimatedStyle<ViewStyle>>;
  /** Drawn after the icon. */
  label?: ReactNode;
  /** With a shadow, for buttons over the map. */
  elevated?: boolean;
  accessibilityLabel: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
}

type PressableProps = Omit<ComponentProps<typeof Pressable>, keyof Frame | 'children'>;
export type IconButtonProps = Glyph & ButtonIconLook & Frame & PressableProps;

/**
 * One icon in a frame. On phones it acts when the touch ends, also when the finger has slid off or a list has begun
 * to scroll: for what can't be undone take `Button`.
 */
export const IconButton = ({
  name,
  isMaterialIcon,
  isMaterialCommunityIcon,
  Svg,
  secondaryColor,
  text,
  textColor,
  size = normalize(25),
  color,
  backgroundColor,
  borderColor,
  borderRadius,
  borderTopLeftRadius,
  borderTopRightRadius,
  borderBottomLeftRadius,
  borderBottomRightRadius,
  containerSize,
  marginHorizontal = 0,
  marginVertical = 0,
  rippleColor,
  animatedIconStyle,
  label,
  elevated = false,
  disabled = false,
  onPress,
  style,
  ...props
}: IconButtonProps) => {
  const theme = useStyledTheme();
  const ripple = useRipple();
  const lastRun = useRef(0);
  const isTouched = useRef(false);

  // A touch ends with onPressOut and, if it stayed on the button, onPress. Screen readers call onPress alone, and each
  // of their presses counts.
  const run = () => {
    if (timeSince(lastRun.current) < 500) return;
    if (isTouched.current) lastRun.current = Date.now();
    isTouched.current = false;
    onPress?.();
  };

  const side = containerSize ?? normalize(size * (isTablet ? 1.4 : 1.6));
  const corners = {
    borderRadius: normalize(borderRadius ?? theme.borderRadius[1]),
    ...(borderTopLeftRadius !== undefined && { borderTopLeftRadius }),
    ...(borderTopRightRadius !== undefined && { borderTopRightRadius }),
    ...(borderBottomLeftRadius !== undefined && { borderBottomLeftRadius }),
    ...(borderBottomRightRadius !== undefined && { borderBottomRightRadius }),
  };
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      disabled={disabled}
      onPressIn={() => {
        lastRun.current = 0;
        isTouched.current = true;
        ripple.grow();
      }}
      onPressOut={() => {
        ripple.fade();
        // A browser clicks some time after the touch, and would hit what lies there by then.
        if (!isBrowser) run();
      }}
      onPress={run}
      style={({ pressed }) => [
        {
          width: side,
          height: side,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: backgroundColor ?? theme.colors.light,
          marginHorizontal: normalize(marginHorizontal),
          marginVertical: normalize(marginVertical, 'height'),
        },
        corners,
        borderColor !== undefined && { borderWidth: 1, borderColor },
        elevated && theme.dropShadow[0],
        disabled && { opacity: 0.5 },
        style,
        pressed && { opacity: 0.7 },
      ]}
    >
      <Animated.View
        pointerEvents="none"
        style={[
          { position: 'absolute', top: 0, left: 0, width: side, height: side },
          { backgroundColor: rippleColor ?? theme.colors.dark },
          corners,
          ripple.style,
        ]}
      />
      <Animated.View style={animatedIconStyle}>
        <ButtonIcon
          glyph={{ name, isMaterialIcon, isMaterialCommunityIcon } as Glyph}
          size={size}
          color={color ?? theme.colors.dark}
          {...{ Svg, secondaryColor, text, textColor }}
        />
      </Animated.View>
      {label}
    </Pressable>
  );
};
