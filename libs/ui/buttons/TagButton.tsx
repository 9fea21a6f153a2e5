import { Text, type TextProps } from '@libs/ui/Text';
import { normalize } from '@libs/ui/theme/normalize';
import { useThemeColors } from '@libs/ui/theme/useTheme';

import { PlainButton, type PlainButtonProps } from './PlainButton';

interface Props extends PlainButtonProps {
  text: string;
  textProps?: TextProps;
}

/** No screen shows it: `TagInputs` has `AnimatedTagButton`. */
export const TagButton = ({ text, textProps, ...props }: Props) => {
  const colors = useThemeColors();
  return (
    <PlainButton
      style={{
        marginLeft: normalize(3),
        paddingHorizontal: normalize(5),
        paddingVertical: normalize(2, 'height'),
        borderRadius: normalize(5),
        backgroundColor: colors['background-neutral-04'],
      }}
      {...props}
    >
      <Text type="h4" {...textProps}>
        {text}
      </Text>
    </PlainButton>
  );
};
