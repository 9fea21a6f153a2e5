import type { ReactElement } from 'react';
import { FlatList, type FlatListProps, Text, View } from 'react-native';

import { Awaited, type AwaitedQuery } from './Awaited';
import { PullToRefresh } from './PullToRefresh';

interface Props<Item> extends FlatListProps<Item> {
  /** "your routes" */
  what: string;
  query: AwaitedQuery;
  /** The way to another one. It floats over the cards, once there are some. */
  create: (isFloating: boolean) => ReactElement;
}

/** It belongs to the card above it. Whenever what a list draws ahead ends in a `gap`, the list draws all its cards. */
const Gap = () => <View className="h-[15px]" />;

/** The cards of what a user has made, and a button to make more. */
export const OwnList = <Item,>({ what, query, create, ...list }: Props<Item>) => {
  const hasCards = !!list.data?.length;
  return (
    <View className="flex-1 bg-background-neutral-01">
      <FlatList
        contentContainerStyle={{ flexGrow: 1, padding: 16, paddingBottom: hasCards ? 130 : 16 }}
        ItemSeparatorComponent={Gap}
        refreshControl={<PullToRefresh onRefresh={() => query.refetch()} />}
        ListEmptyComponent={
          <Awaited what={what} query={{ ...query, data: list.data }} action={create(false)}>
            <Text className="pb-4 text-center font-primary-600 text-15 text-text-neutral-01">
              Nothing's here!
            </Text>
          </Awaited>
        }
        {...list}
      />
      {hasCards && create(true)}
    </View>
  );
};
