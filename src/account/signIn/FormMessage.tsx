import { cn } from '@libs/ui/cn';
import { Text } from 'react-native';

/** What came of the last try; screen readers read it out as it appears. */
export const FormMessage = ({ text, isSuccess = false }: { text: string; isSuccess?: boolean }) => (
  <Text
    accessibilityRole={isSuccess ? undefined : 'alert'}
    accessibilityLiveRegion="polite"
    className={cn(
      'text-center font-secondary text-14',
      isSuccess ? 'font-secondary-700 text-text-success-01' : 'text-text-danger-01',
    )}
  >
    {text}
  </Text>
);
