import { normalize } from '@libs/ui/theme/normalize';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import type { StyleProp, ViewStyle } from 'react-native';

import { PlainButton, type PlainButtonProps } from './PlainButton';

export interface StyledButtonProps extends Omit<PlainButtonProps, 'style'> {
  /** Over the button's own look. */
  style?: StyleProp<ViewStyle>;
}

/** The button of the screens that are styled by the style theme. New ones take `Button`. */
export const StyledButton = ({
  backgroundColor = 'transparent',
  fullWidth,
  style,
  ...props
}: StyledButtonProps) => {
  const { borderRadius, spacing } = useStyledTheme();
  return (
    <PlainButton
      {...props}
      style={[
        {
          alignSelf: 'center',
          paddingVertical: normalize(spacing[2], 'height'),
          paddingHorizontal: spacing[3],
          borderRadius: borderRadius[0],
          backgroundColor,
        },
        fullWidth && { width: '100%' },
        props.disabled && { opacity: 0.5 },
        style,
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
