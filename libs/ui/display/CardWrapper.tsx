import { cn } from '@libs/ui/cn';
import { HAIRLINE } from '@libs/ui/theme/hairline';
import { normalize } from '@libs/ui/theme/normalize';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';

/** The card of a list's row. */
export const CardWrapper = ({ className, ...props }: ComponentProps<typeof Pressable>) => {
  const { colors } = useStyledTheme();
  return (
    <Pressable
      accessibilityRole={props.onPress ? 'button' : undefined}
      className={cn('gap-2 active:opacity-90', className)}
      style={{
        backgroundColor: colors.cardBackground,
        borderRadius: normalize(8),
        boxShadow: `${HAIRLINE}, 0px 1px 4px #00000033`,
      }}
      {...props}
    />
  );
};
