import { useThemeColors } from '@libs/ui/theme/useTheme';
import { ActivityIndicator } from 'react-native';

export const Spinner = ({ label, size = 'large' }: { label: string; size?: 'small' | 'large' }) => (
  <ActivityIndicator
    size={size}
    color={useThemeColors()['text-brand-01']}
    accessibilityLabel={label}
    className="py-6"
  />
);
