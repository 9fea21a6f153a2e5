import { cn } from '@libs/ui/cn';
import { useAnnouncement } from '@libs/ui/useAnnouncement';
import { Text } from 'react-native';

/** What came of the last try. */
export const FormMessage = ({ text, isSuccess = false }: { text: string; isSuccess?: boolean }) => {
  useAnnouncement(text);
  return (
    <Text
      className={cn(
        'text-center font-secondary text-14',
        isSuccess ? 'font-secondary-700 text-text-success-01' : 'text-text-danger-01',
      )}
    >
      {text}
    </Text>
  );
};
