import { cn } from '@libs/ui/cn';
import { DividerSmall } from '@libs/ui/display/Dividers';
import { ShowMore } from '@libs/ui/sections/ShowMore';
import { Fragment, type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';

const AT_FIRST = 4;

/** What every section of the page takes. */
export interface SectionFrame {
  /** For a place that says it already. */
  hideTitle?: boolean;
  /** In place of the usual space. */
  paddingTop?: number;
}

interface Props extends SectionFrame {
  title?: string;
  /** With a line above it. */
  divided?: boolean;
  children: ReactNode;
}

export const DetailSection = ({ title, hideTitle = false, paddingTop, divided = false, children }: Props) => (
  <View
    className={cn('gap-3 py-5', divided && 'border-t border-border-neutral-04')}
    style={paddingTop ? { paddingTop } : undefined}
  >
    {!!title && !hideTitle && (
      <Text accessibilityRole="header" className="font-primary-700 text-20 text-text-neutral-01">
        {title}
      </Text>
    )}
    {children}
  </View>
);

export const DetailText = ({ children }: { children: string }) => (
  <Text className="font-secondary-500 text-15 text-text-neutral-02">{children}</Text>
);

interface ListProps<Item> {
  items: readonly Item[];
  /** "See All 5 Shuttles". */
  noun: string;
  renderItem: (item: Item) => ReactNode;
}

/** The first four, and the rest on request. */
export const ShortList = <Item extends { id?: string | number | null }>({
  items,
  noun,
  renderItem,
}: ListProps<Item>) => {
  const [isExpanded, setExpanded] = useState(false);
  if (items.length === 0) return <DetailText>No data available at this time.</DetailText>;
  return (
    <>
      {items.slice(0, isExpanded ? undefined : AT_FIRST).map((item, index) => (
        <Fragment key={item.id ?? index}>
          {index > 0 && <DividerSmall />}
          {renderItem(item)}
        </Fragment>
      ))}
      {items.length > AT_FIRST && (
        <ShowMore
          expanded={isExpanded}
          showMoreText={`See All ${items.length} ${noun}`}
          handlePress={() => setExpanded(!isExpanded)}
        />
      )}
    </>
  );
};
