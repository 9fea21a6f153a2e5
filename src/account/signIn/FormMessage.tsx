import { cn } from '@libs/ui/cn';
import { SpokenText } from '@libs/ui/display/SpokenText';

/** What came of the last try. */
export const FormMessage = ({ text, isSuccess = false }: { text: string; isSuccess?: boolean }) => (
  <SpokenText
    className={cn(
      'text-center font-secondary text-14',
      isSuccess ? 'font-secondary-700 text-text-success-01' : 'text-text-danger-01',
    )}
  >
    {text}
  </SpokenText>
);
