import { qmAmpli } from '@libs/data-access/ampli';
import { cn } from '@libs/ui/cn';
import { CachedImage } from '@libs/ui/display/CachedImage';
import { MaterialCommunityIcon, type MaterialCommunityIconName } from '@libs/ui/icons';
import type { ReactNode } from 'react';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';

import type { InsightType, StreamFlowHalf } from './insightTypes';

export interface BreakdownRow {
  label: string;
  sublabel?: string;
  value: string;
  /** The square before the label has a colour, a picture or a glyph. */
  color?: string;
  uri?: string;
  icon?: MaterialCommunityIconName;
  /** What analytics hears of a press, if not the label. */
  field?: string;
  disabled?: boolean;
  onPress: () => void;
}

/** Two figures, so that the counts stand in line. */
export const formatBreakdownValue = (count: number) => (count === 0 ? '0' : String(count).padStart(2, '0'));

interface RowProps extends BreakdownRow {
  moduleName?: InsightType | StreamFlowHalf;
  isFirst: boolean;
  isLast: boolean;
}

const Row = ({ label, sublabel, value, color, uri, icon, field = label, moduleName, ...row }: RowProps) => {
  const press = () => {
    if (moduleName)
      qmAmpli.journalInsightsBreakdownTapped({
        journal_insights_breakdown_field: field,
        journal_insights_module: moduleName,
      });
    row.onPress();
  };
  return (
    <View
      className={cn('bg-background-neutral-02', row.isFirst && 'rounded-t-xl', row.isLast && 'rounded-b-xl')}
    >
      {!row.isFirst && <View className="ml-13.5 h-px bg-border-neutral-02" />}
      <Pressable
        accessibilityRole="button"
        disabled={row.disabled}
        onPress={press}
        className="min-h-13 flex-row items-center gap-3 py-2 pr-1 pl-3 active:opacity-60"
      >
        <View
          className="size-7.5 items-center justify-center overflow-hidden rounded-md border border-border-neutral-01 bg-background-brand-01"
          style={color ? { backgroundColor: color } : undefined}
        >
          {!!uri && <CachedImage source={{ uri }} contentFit="cover" style={StyleSheet.absoluteFill} />}
          {icon && <MaterialCommunityIcon name={icon} size={20} className="text-icon-brand-on-brand-01" />}
        </View>
        <View className="flex-1">
          <Text numberOfLines={2} className="font-secondary-700 text-14 text-text-neutral-02">
            {label}
          </Text>
          {!!sublabel && <Text className="font-secondary-500 text-12 text-text-neutral-03">{sublabel}</Text>}
        </View>
        <View className="max-w-2/5 flex-row items-center">
          <Text className="shrink text-right font-secondary-700 text-14 text-text-neutral-03">{value}</Text>
          <MaterialCommunityIcon name="chevron-right" size={24} className="text-text-neutral-04" />
        </View>
      </Pressable>
    </View>
  );
};

interface Props<Item> {
  items: readonly Item[];
  /** Only asked for the rows in view. */
  rowOf: (item: Item, index: number) => BreakdownRow;
  /** Without it, analytics hears of no press. */
  moduleName?: InsightType | StreamFlowHalf;
  emptyText?: string;
  /** Above the list. */
  children: ReactNode;
}

/** A whole page or drill-down: its summary and chart, then its rows. */
export const Breakdown = <Item,>({
  items,
  rowOf,
  moduleName,
  emptyText = 'No catches recorded',
  children,
}: Props<Item>) => (
  <FlatList
    data={items}
    keyExtractor={(_, index) => String(index)}
    renderItem={({ item, index }) => (
      <Row
        {...rowOf(item, index)}
        moduleName={moduleName}
        isFirst={index === 0}
        isLast={index === items.length - 1}
      />
    )}
    initialNumToRender={12}
    windowSize={5}
    tabIndex={0}
    ListHeaderComponent={<View className="gap-4 pb-3">{children}</View>}
    ListEmptyComponent={
      emptyText ? (
        <Text className="rounded-xl bg-background-neutral-02 p-5 text-center font-secondary-700 text-14 text-text-neutral-03">
          {emptyText}
        </Text>
      ) : null
    }
    contentContainerClassName="px-4 pt-3 pb-25"
  />
);
