import { cn } from '@libs/ui/cn';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ListRows } from '../sheets/list/ListRows';

/** Rows in a rounded box, with a line between each two. */
export const RowCard = ({ className, children }: { className?: string; children: ReactNode }) => (
  <View className={cn('overflow-hidden rounded-xl bg-background-neutral-02', className)}>
    <ListRows>{children}</ListRows>
  </View>
);
