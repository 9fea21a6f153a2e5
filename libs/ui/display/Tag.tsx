import { Text, type TextProps } from '@libs/ui/Text';
import { normalize } from '@libs/ui/theme/normalize';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

interface Props extends ComponentProps<typeof View> {
  text: string | number;
  textProps?: TextProps;
}

/** One of a list of details, such as an amenity. No screen shows it: places list such details as `ListItem`. */
export const Tag = ({ text, textProps, ...props }: Props) => {
  const colors = useThemeColors();
  return (
    <View
      style={{
        borderRadius: normalize(34),
        paddingHorizontal: normalize(12),
        paddingVertical: normalize(6, 'height'),
        backgroundColor: colors['background-dark-01'],
      }}
      {...props}
    >
      <Text type="p3" color="light" {...textProps}>
        {text}
      </Text>
    </View>
  );
};
