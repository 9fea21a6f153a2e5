import { cn } from '@libs/ui/cn';
import { Text } from 'react-native';

export const Caption = ({ className, children }: { className?: string; children: string }) => (
  <Text className={cn('font-secondary-600 text-12 text-text-neutral-03 uppercase', className)}>
    {children}
  </Text>
);
