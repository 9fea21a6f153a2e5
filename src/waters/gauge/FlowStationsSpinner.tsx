import { useThemeColors } from '@libs/ui/theme/useTheme';
import { ActivityIndicator } from 'react-native';

export const FlowStationsSpinner = () => (
  <ActivityIndicator
    size="large"
    color={useThemeColors()['text-brand-02']}
    accessibilityLabel="Flow stations loading indicator."
    accessibilityHint="Loading flow stations."
    style={{ padding: 24 }}
  />
);
