import { cn } from '@libs/ui/UiKit';
import type { ReactNode } from 'react';

import type { WaterSearchItem } from '@/search/model/records';
import { cityOf, statesOf } from '@/search/model/whereabouts';

import { ResultRow, ResultTexts } from './ResultRow';
import { SearchResultIcon } from './SearchResultIcon';
import { useMeasureText } from './useMeasureText';
import { useReportedChoice } from './useReportedChoice';

interface Props<Item> {
  item: Item;
  onPress?: (item: Item) => void;
  hideIcon?: boolean;
  hideStates?: boolean;
  hideSubtitle?: boolean;
  /** The ends of a group are round. */
  isFirstResult?: boolean;
  isLastResult?: boolean;
  rightComponent?: ReactNode;
  className?: string;
  titleClassName?: string;
}

/** One row in a group of results. */
export const SearchResult = <Item extends WaterSearchItem>({
  item,
  onPress,
  hideIcon,
  hideStates,
  hideSubtitle,
  isFirstResult,
  isLastResult,
  rightComponent,
  className,
  titleClassName,
}: Props<Item>) => {
  const choose = useReportedChoice(item, onPress);
  const measure = useMeasureText(item);
  const subtitle =
    item.subtitle ?? [cityOf(item), !hideStates && statesOf(item), measure].filter(Boolean).join(' • ');
  return (
    <ResultRow
      onPress={choose}
      className={cn(
        isFirstResult && 'rounded-t-xl',
        isLastResult ? 'rounded-b-xl' : 'border-b border-border-neutral-04',
        className,
      )}
    >
      {!hideIcon && <SearchResultIcon result={item} size={32} />}
      <ResultTexts
        title={item.name}
        titleClassName={titleClassName}
        subtitle={hideSubtitle ? '' : subtitle}
      />
      {rightComponent}
    </ResultRow>
  );
};
