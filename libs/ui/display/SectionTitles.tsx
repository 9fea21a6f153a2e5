import { Text, type TextProps } from '@libs/ui/Text';
import { useThemeColors } from '@libs/ui/theme/useTheme';

/** No screen shows it: they use `Titled`. */
export const SectionTitle = (props: TextProps) => (
  <Text accessibilityRole="header" fontSize="large" bold {...props} />
);

export const SectionSubtitle = ({ color, style, ...props }: TextProps) => {
  // The style theme's own "subtext" is too pale for small letters.
  const pale = useThemeColors()['text-neutral-04'];
  return <Text fontSize="xsmall" bold {...props} color={color} style={[!color && { color: pale }, style]} />;
};
