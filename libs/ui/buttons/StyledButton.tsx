import { normalize } from '@libs/ui/theme/normalize';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import type { ComponentProps, ReactNode, Ref } from 'react';
import { Pressable, type StyleProp, type View, type ViewStyle } from 'react-native';

export interface StyledButtonProps extends Omit<ComponentProps<typeof Pressable>, 'children' | 'style'> {
  backgroundColor?: string;
  fullWidth?: boolean;
  /** How much of the button stays while it is pressed. */
  activeOpacity?: number;
  /** Without fading while pressed. */
  usePressable?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
  children?: ReactNode;
}

/** The button of the screens that are styled by the style theme. New ones take `Button`. */
export const StyledButton = ({
  backgroundColor = 'transparent',
  disabled = false,
  fullWidth,
  activeOpacity = 0.8,
  usePressable,
  style,
  ...props
}: StyledButtonProps) => {
  const { borderRadius, spacing } = useStyledTheme();
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      {...props}
      style={({ pressed }) => [
        {
          alignSelf: 'center',
          flexGrow: 0,
          paddingVertical: normalize(spacing[2], 'height'),
          paddingHorizontal: spacing[3],
          borderRadius: borderRadius[0],
          backgroundColor,
        },
        fullWidth && { width: '100%' },
        disabled && { opacity: 0.5 },
        style,
        pressed && !usePressable && { opacity: activeOpacity },
      ]}
    />
  );
};

export interface OutlinedButtonProps extends Omit<StyledButtonProps, 'backgroundColor'> {
  borderColor?: string;
  /** The border's colour when `borderColor` is not given. */
  themeColor?: 'primary' | 'secondary';
  /** With fully round ends. */
  rounded?: boolean;
  /** Null for the colour of the screen. */
  backgroundColor?: string | null;
}

export const OutlinedButton = ({
  themeColor = 'primary',
  borderColor,
  rounded,
  backgroundColor = 'transparent',
  style,
  ...props
}: OutlinedButtonProps) => {
  const { colors, borderRadius, borderWidth } = useStyledTheme();
  return (
    <StyledButton
      backgroundColor={backgroundColor ?? colors.screenBackground}
      {...props}
      style={[
        {
          borderColor: borderColor ?? colors[themeColor],
          borderWidth: borderWidth[0],
          borderRadius: borderRadius[rounded ? 2 : 1],
        },
        style,
      ]}
    />
  );
};
