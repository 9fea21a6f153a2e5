import { Text, type TextProps } from '@libs/ui/Text';
import { readableOn } from '@libs/ui/theme/contrast';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';

import { StyledButton, type StyledButtonProps } from './StyledButton';

interface Props extends StyledButtonProps, Pick<TextProps, 'color' | 'type'> {}

/** No screen shows it: they use `Button`. */
export const FilledButton = ({ backgroundColor, color, type = 'p3', children, ...props }: Props) => {
  const { colors } = useStyledTheme();
  const fill = backgroundColor ?? colors.alwaysPrimary;
  return (
    <StyledButton {...props} backgroundColor={fill}>
      <Text
        center
        type={type}
        color={color}
        // Dark, but not on the fishing brand's dark green.
        style={!color && { color: readableOn(fill, colors.alwaysDark, colors.alwaysLight) }}
      >
        {children}
      </Text>
    </StyledButton>
  );
};
