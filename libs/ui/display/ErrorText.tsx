import { cn } from '@libs/ui/cn';
import { useAnnouncement } from '@libs/ui/useAnnouncement';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';

/** What is wrong with the field or the form above it. */
export const ErrorText = ({ className, ...props }: ComponentProps<typeof Text>) => {
  useAnnouncement(props.children);
  return <Text {...props} className={cn('font-secondary-500 text-xs text-text-danger-01', className)} />;
};
