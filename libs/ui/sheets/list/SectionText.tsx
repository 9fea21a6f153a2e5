import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { cn } from '../../cn';

/** A text where a section has no rows. */
export const SectionText = ({ className, children }: { className?: string; children: ReactNode }) => (
  <Text className={cn('p-3 font-secondary-500 text-15 text-text-neutral-02', className)}>{children}</Text>
);
