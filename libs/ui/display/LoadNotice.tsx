import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { Text, View } from 'react-native';

import { Button } from '../Button';
import { PulsingPlaceholder } from './PulsingPlaceholder';

interface Props {
  /** "this river" */
  what: string;
  loading: boolean;
  error?: unknown;
  retry: () => void;
}

/** Stands over what is known already, until the rest has come. */
export const LoadNotice = ({ what, loading, error, retry }: Props) => {
  const isOnline = useIsOnline();
  if (loading && isOnline) return <PulsingPlaceholder />;
  if (!loading && !error) return null;
  return (
    <View accessibilityRole="alert" className="items-center gap-3 rounded-lg bg-background-neutral-02 p-4">
      <Text className="text-center font-secondary-500 text-15 text-text-neutral-02">
        {isOnline
          ? `The details of ${what} couldn't be loaded.`
          : `You're offline. The details of ${what} will show once you're connected again.`}
      </Text>
      {isOnline && (
        <Button variant="subtle-01" size="small" onPress={retry}>
          <Button.Text>Try again</Button.Text>
        </Button>
      )}
    </View>
  );
};
