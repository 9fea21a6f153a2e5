import { cn } from '@libs/ui/UiKit';
import type { ComponentProps } from 'react';

import { ResultRow } from '@/search/results/ResultRow';

import { ItemIcon } from './ItemIcon';

/** What the rows of all pickers take. */
export interface PickerItemProps<Item> {
  item: Item;
  onPress: (item: Item) => void;
  isLastResult?: boolean;
  className?: string;
}

interface Props extends ComponentProps<typeof ResultRow> {
  type?: string;
  isLastResult?: boolean;
}

export const PickerRow = ({ type, isLastResult, className, children, ...row }: Props) => (
  <ResultRow {...row} className={cn('mt-2 rounded-xl', isLastResult && 'mb-8', className)}>
    <ItemIcon type={type} />
    {children}
  </ResultRow>
);
