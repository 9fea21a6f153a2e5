import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { ActivityIndicator, View } from 'react-native';

import { EmptyText } from './texts';

export const Spinner = ({ size }: { size?: 'large' }) => (
  <View className={size ? 'py-16' : 'py-4'}>
    <ActivityIndicator accessibilityLabel="Loading" size={size} color={useThemeColors()['icon-accent-01']} />
  </View>
);

/** In place of a list that is on its way. Without a signal its request waits, and a spinner would never end. */
export const ListLoading = ({ what, size }: { what: string; size?: 'large' }) =>
  useIsOnline() ? (
    <Spinner size={size} />
  ) : (
    <EmptyText>{`You're offline. The ${what} will show once you're connected again.`}</EmptyText>
  );
