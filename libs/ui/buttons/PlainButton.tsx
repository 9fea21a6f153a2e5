import { normalize } from '@libs/ui/theme/normalize';
import type { ComponentProps, ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

export interface PlainButtonProps extends Omit<ComponentProps<typeof Pressable>, 'children' | 'style'> {
  backgroundColor?: string;
  fullWidth?: boolean;
  /** How much of the button stays while it is pressed. */
  activeOpacity?: number;
  /** Without fading while pressed. */
  usePressable?: boolean;
  /** Replaces the button's own look as a whole. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A bare box to press, for what is styled where it stands. */
export const PlainButton = ({
  backgroundColor = 'transparent',
  fullWidth,
  activeOpacity = 0.8,
  usePressable,
  style,
  ...props
}: PlainButtonProps) => {
  const look = style ?? {
    alignSelf: 'center',
    flexGrow: 0,
    width: fullWidth ? '100%' : undefined,
    paddingVertical: normalize(8, 'height'),
    paddingHorizontal: normalize(16),
    borderRadius: normalize(4),
    backgroundColor,
  };
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      style={({ pressed }) => [look, pressed && !usePressable && { opacity: activeOpacity }]}
    />
  );
};
