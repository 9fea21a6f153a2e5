import { cn } from '@libs/ui/cn';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { ListRows } from '../sheets/list/ListRows';

interface Props extends ComponentProps<typeof ListRows> {
  className?: string;
}

/** Rows in a rounded box, with a line between each two. */
export const RowCard = ({ className, ...rows }: Props) => (
  <View className={cn('overflow-hidden rounded-xl bg-background-neutral-02', className)}>
    <ListRows {...rows} />
  </View>
);
