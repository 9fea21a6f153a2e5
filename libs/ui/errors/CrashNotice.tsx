import { Button } from '@libs/ui/Button';
import { cn } from '@libs/ui/cn';
import { SpokenText } from '@libs/ui/display/SpokenText';
import { Text, View } from 'react-native';

interface Props {
  /** "This screen" */
  what: string;
  retry: () => void;
  /** The way on, for when trying again doesn't help. */
  leave?: { label: string; onPress: () => void };
  className?: string;
}

/** Stands where something threw while it was drawn. */
export const CrashNotice = ({ what, retry, leave, className }: Props) => (
  <View className={cn('items-center gap-3 bg-background-neutral-01 p-6', className)}>
    <Text accessibilityRole="header" className="text-center font-primary-700 text-lg text-text-neutral-01">
      Something went wrong
    </Text>
    <SpokenText className="text-center font-secondary-500 text-15 text-text-neutral-02">
      {`${what} couldn't be shown. What you have saved is safe.`}
    </SpokenText>
    <View className="flex-row gap-3 pt-2">
      {leave && (
        <Button variant="subtle-01" onPress={leave.onPress}>
          <Button.Text>{leave.label}</Button.Text>
        </Button>
      )}
      <Button onPress={retry}>
        <Button.Text>Try again</Button.Text>
      </Button>
    </View>
  </View>
);
