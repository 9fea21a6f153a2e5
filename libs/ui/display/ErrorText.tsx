import { cn } from '@libs/ui/cn';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';

/** What is wrong with the field or the form above it. */
export const ErrorText = ({ className, ...props }: ComponentProps<typeof Text>) => (
  <Text role="alert" {...props} className={cn('font-secondary-500 text-xs text-text-danger-01', className)} />
);
