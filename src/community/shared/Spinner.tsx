import { useThemeColors } from '@libs/ui/theme/useTheme';
import { ActivityIndicator, View } from 'react-native';

export const Spinner = ({ size }: { size?: 'large' }) => (
  <View className={size ? 'py-16' : 'py-4'}>
    <ActivityIndicator accessibilityLabel="Loading" size={size} color={useThemeColors()['icon-accent-01']} />
  </View>
);
