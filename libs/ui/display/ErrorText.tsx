import { cn } from '@libs/ui/cn';
import type { ComponentProps } from 'react';

import { SpokenText } from './SpokenText';

/** What is wrong with the field or the form above it. */
export const ErrorText = ({ className, ...props }: ComponentProps<typeof SpokenText>) => (
  <SpokenText {...props} className={cn('font-secondary-500 text-xs text-text-danger-01', className)} />
);
