import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { View } from 'react-native';

import { Button } from '../Button';
import { PulsingPlaceholder } from './PulsingPlaceholder';
import { SpokenText } from './SpokenText';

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
    <View className="items-center gap-3 rounded-lg bg-background-neutral-02 p-4">
      <SpokenText className="text-center font-secondary-500 text-15 text-text-neutral-02">
        {isOnline
          ? `The details of ${what} couldn't be loaded.`
          : `You're offline. The details of ${what} will show once you're connected again.`}
      </SpokenText>
      {isOnline && (
        <Button variant="subtle-01" size="small" onPress={retry}>
          <Button.Text>Try again</Button.Text>
        </Button>
      )}
    </View>
  );
};
