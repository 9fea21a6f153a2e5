import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { View } from 'react-native';

import { Button } from '../Button';
import { PulsingPlaceholder } from './PulsingPlaceholder';
import { SpokenText } from './SpokenText';

interface Props {
  /** "the details of this river" */
  what: string;
  loading: boolean;
  error?: unknown;
  retry: () => void;
  /** Where a failure has words of its own. */
  failedText?: string;
}

/** Stands over what is known already, until the rest has come. */
export const LoadNotice = ({ what, loading, error, retry, failedText }: Props) => {
  const isOnline = useIsOnline();
  if (loading && isOnline) return <PulsingPlaceholder />;
  if (!loading && !error) return null;
  const subject = what.charAt(0).toUpperCase() + what.slice(1);
  return (
    <View className="items-center gap-3 rounded-lg bg-background-neutral-02 p-4">
      <SpokenText className="text-center font-secondary-500 text-15 text-text-neutral-02">
        {isOnline
          ? (failedText ?? `${subject} couldn't be loaded.`)
          : `You're offline. ${subject} will show once you're connected again.`}
      </SpokenText>
      {isOnline && (
        <Button variant="subtle-01" size="small" onPress={retry}>
          <Button.Text>Try again</Button.Text>
        </Button>
      )}
    </View>
  );
};
