import { cn } from '@libs/ui/cn';
import { View } from 'react-native';

interface Props {
  /** In percent. */
  progress: number;
  className?: string;
  accessibilityLabel?: string;
}

export const ProgressBar = ({ progress, className, accessibilityLabel = 'Progress' }: Props) => (
  <View
    accessible
    role="progressbar"
    aria-label={accessibilityLabel}
    aria-valuemin={0}
    aria-valuemax={100}
    aria-valuenow={progress}
    className={cn('mx-4 h-1 overflow-hidden rounded-full bg-background-neutral-02', className)}
  >
    <View className="h-full rounded-full bg-background-brand-01" style={{ width: `${progress}%` }} />
  </View>
);
