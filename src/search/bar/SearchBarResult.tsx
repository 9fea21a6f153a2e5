import { cn, MaterialCommunityIcon, normalize } from '@libs/ui/UiKit';
import type { ReactNode } from 'react';

import type { WaterSearchItem } from '@/search/model/records';
import { joinStates } from '@/search/model/whereabouts';
import { glyphOfKind } from '@/search/results/resultIcons';
import { ResultRow, ResultTexts } from '@/search/results/ResultRow';
import { useMeasureText } from '@/search/results/useMeasureText';
import { useReportedChoice } from '@/search/results/useReportedChoice';

/** Without a name of its own it goes by that of its water, or by its title. */
export type CardItem = WaterSearchItem & { river?: { name?: string | null } | null; title?: string };

interface ItemProps<Item = CardItem> {
  item: Item;
  hideIcon?: boolean;
  hideStates?: boolean;
  hideSubtitle?: boolean;
  titleClassName?: string;
}

/** Picture and texts of a result, side by side in the row of its caller. */
export const SearchResultItem = ({ item, hideIcon, hideStates, hideSubtitle, titleClassName }: ItemProps) => {
  const measure = useMeasureText(item);
  const subtitle =
    item.subtitle ?? [!hideStates && joinStates(item.states), measure].filter(Boolean).join(' - ');
  return (
    <>
      {!hideIcon && <MaterialCommunityIcon name={glyphOfKind(item.type)} size={normalize(25)} />}
      <ResultTexts
        title={item.name || item.river?.name || item.title}
        titleClassName={titleClassName}
        subtitle={hideSubtitle ? '' : subtitle}
      />
    </>
  );
};

interface Props<Item> extends Omit<ItemProps<Item>, 'hideIcon'> {
  onPress?: (item: Item) => void;
  isLastResult?: boolean;
  rightComponent?: ReactNode;
  className?: string;
}

/** A result as a card of its own. */
export const SearchBarResult = <Item extends CardItem>({
  onPress,
  isLastResult,
  rightComponent,
  className,
  ...content
}: Props<Item>) => (
  <ResultRow
    onPress={useReportedChoice(content.item, onPress)}
    className={cn('mt-2 rounded-xl', isLastResult && 'mb-8', className)}
  >
    <SearchResultItem {...content} />
    {rightComponent}
  </ResultRow>
);
