import { cn } from '@libs/ui/cn';
import { normalize } from '@libs/ui/theme/normalize';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

interface Props extends ComponentProps<typeof View> {
  backgroundColor?: string;
  noPadding?: boolean;
  /** Not scaled. */
  borderRadius?: number;
}

/** Groups a section of a form or of a record's details. */
export const SectionBackdrop = ({
  backgroundColor,
  noPadding = false,
  borderRadius = normalize(12),
  className,
  ...props
}: Props) => {
  const colors = useThemeColors();
  return (
    <View
      className={cn('grow', className)}
      style={{
        backgroundColor: backgroundColor ?? colors['background-section-backdrop-01'],
        padding: noPadding ? 0 : normalize(12),
        gap: normalize(12),
        borderRadius,
      }}
      {...props}
    />
  );
};
