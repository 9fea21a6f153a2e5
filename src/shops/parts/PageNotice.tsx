import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { Button, useThemeColors } from '@libs/ui/UiKit';
import { ActivityIndicator, Text, View } from 'react-native';

export const Busy = () => (
  <ActivityIndicator
    accessibilityLabel="Loading"
    color={useThemeColors()['icon-accent-01']}
    className="p-4"
  />
);

interface Props {
  loading: boolean;
  /** Why there is nothing, once the loading has ended. */
  text: string;
  /** Given after a failure. */
  retry?: (() => Promise<unknown>) | false;
}

/** Stands in for a page whose record isn't there. */
export const PageNotice = ({ loading, text, retry }: Props) => {
  const isOnline = useIsOnline();
  return (
    <View className="flex-1 items-center justify-center gap-4 p-8">
      {loading && isOnline ? (
        <Busy />
      ) : (
        <Text className="text-center font-primary-600 text-16 text-text-neutral-02">
          {loading ? "You're offline. This will show once you're connected again." : text}
        </Text>
      )}
      {!loading && retry && (
        // Another failure comes back as `text`.
        <Button variant="subtle-01" size="small" onPress={() => void retry().catch(() => undefined)}>
          <Button.Text>Try again</Button.Text>
        </Button>
      )}
    </View>
  );
};
