import { canBeChosen } from '@/search/model/readHits';
import type { WaterSearchItem } from '@/search/model/records';

import { SearchResult } from './SearchResult';

interface Props<Item> {
  items: Item[];
  onPress?: (item: Item) => void;
  resultClassName?: string;
}

/** A few results in one rounded block. */
export const ResultGroup = <Item extends WaterSearchItem>({ items, onPress, resultClassName }: Props<Item>) =>
  items.map((item, index) => (
    <SearchResult
      // Each kind counts its ids for itself, and towns of one name in a state share theirs.
      key={`${item.type} ${item.id ?? item.waterId} ${index}`}
      item={item}
      onPress={canBeChosen(item) ? onPress : undefined}
      isFirstResult={index === 0}
      isLastResult={index === items.length - 1}
      className={resultClassName}
      titleClassName={canBeChosen(item) ? undefined : 'text-text-neutral-03'}
    />
  ));
