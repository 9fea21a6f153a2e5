import type { ReactElement } from 'react';

import { ResultList } from '@/search/results/ResultList';
import { SearchMessage } from '@/search/results/SearchMessage';

import { type CardItem, SearchBarResult } from './SearchBarResult';

interface Props<Hit> {
  /** As `useIndexSearch` gives them, of any index. */
  hits: Hit[];
  /** Of the standard rows. */
  onSelect?: (hit: Hit) => void;
  renderItem?: (row: { item: Hit; index: number }) => ReactElement;
}

export const BasicSearchList = <Hit extends { objectID: string }>({
  hits,
  onSelect,
  renderItem,
}: Props<Hit>) => {
  if (hits.length === 0) return <SearchMessage title="No results found" />;
  return (
    <ResultList
      data={hits}
      keyExtractor={({ objectID }) => objectID}
      renderItem={
        renderItem ??
        (({ item, index }) => (
          <SearchBarResult
            item={item as Hit & CardItem}
            isLastResult={index === hits.length - 1}
            onPress={onSelect}
          />
        ))
      }
    />
  );
};
