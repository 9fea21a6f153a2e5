import { normalize } from '@libs/ui/theme/normalize';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import type { ComponentProps, ComponentType } from 'react';
import { Platform, View, type ViewStyle } from 'react-native';

interface DrawingProps {
  width: number;
  height: number;
  fill: string;
  fillSecondary?: string;
  style?: ViewStyle;
}

/** A vector picture that takes its colours. */
export type Drawing = ComponentType<DrawingProps>;

interface Props extends ComponentProps<typeof View> {
  icon: Drawing;
  size?: number;
  fill?: string;
  fillSecondary?: string;
  bgColor?: string;
  borderRadius?: number;
}

/** A vector picture on a rounded ground. No screen shows it: they draw their built-in pictures directly. */
export const Svg = ({
  icon: Icon,
  size = normalize(60),
  fill,
  fillSecondary,
  bgColor,
  borderRadius = normalize(10),
  style,
  ...props
}: Props) => {
  const { colors } = useStyledTheme();
  return (
    <View
      {...props}
      style={[{ backgroundColor: bgColor ?? colors.light, borderRadius: normalize(10) }, style]}
    >
      <Icon
        width={size}
        height={size}
        fill={fill ?? colors.dark}
        fillSecondary={fillSecondary}
        style={Platform.OS === 'ios' ? { borderRadius } : undefined}
      />
    </View>
  );
};
