import type { ComponentProps } from 'react';
import { ActivityIndicator } from 'react-native';

import { useThemeColors } from '../theme/useTheme';

interface Props extends ComponentProps<typeof ActivityIndicator> {
  /** What a screen reader calls it: "Loading waters". */
  label?: string;
}

/** Something is on its way. */
export const Spinner = ({ label = 'Loading', ...props }: Props) => (
  <ActivityIndicator accessibilityLabel={label} color={useThemeColors()['icon-accent-01']} {...props} />
);
