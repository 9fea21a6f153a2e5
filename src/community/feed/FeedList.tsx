import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { PullToRefresh } from '@libs/ui/display/PullToRefresh';
import { Spinner } from '@libs/ui/display/Spinner';
import { dismissOnDrag } from '@libs/ui/useKeyboard';
import { useFocusEffect } from '@react-navigation/native';
import { type ReactElement, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { FlatList, type FlatListProps, type ListRenderItem, View } from 'react-native';

import { withoutRepeats } from '@/community/model/paging';

import { postedToFeed } from './postedToFeed';

/** Every card's frame, and the line that parts it from the next. */
export const feedCard = 'gap-3 bg-background-neutral-01 pt-5 pb-6';
export const feedCardDivider = 'border-b-4 border-background-neutral-02';

interface Props<Item> extends Pick<FlatListProps<Item>, 'onEndReached' | 'onEndReachedThreshold'> {
  /** As the server sent them, with repeats. */
  items?: readonly Item[];
  /** The same function at every drawing, or all cards are drawn anew. */
  renderItem: ListRenderItem<Item>;
  header?: ReactElement;
  empty: ReactElement | null;
  loading: boolean;
  onRefresh: () => Promise<unknown>;
}

const keyOf = ({ uuid }: { uuid: string }) => uuid;

/** A long list of cards, of which only those near the view are drawn. */
export const FeedList = <Item extends { uuid: string }>({
  items,
  header,
  empty,
  loading,
  onRefresh,
  ...list
}: Props<Item>) => {
  const entries = useMemo(() => withoutRepeats(items), [items]);
  const [isRefreshing, setRefreshing] = useState(false);
  const isOnline = useIsOnline();
  const scroll = useRef<FlatList>(null);
  const hasPosted = useRef(false);
  useEffect(() => postedToFeed.listen(() => void (hasPosted.current = true)), []);
  useFocusEffect(
    useCallback(() => {
      // The newest posts stand first. A list that is covered doesn't scroll in a browser.
      if (hasPosted.current) scroll.current?.scrollToOffset({ offset: 0, animated: false });
      hasPosted.current = false;
    }, []),
  );
  const refresh = () => {
    setRefreshing(true);
    return onRefresh().finally(() => setRefreshing(false));
  };
  return (
    <FlatList
      {...list}
      ref={scroll}
      testID="feed"
      data={entries}
      keyExtractor={keyOf}
      className="flex-1"
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={dismissOnDrag}
      initialNumToRender={8}
      maxToRenderPerBatch={8}
      windowSize={9}
      removeClippedSubviews
      refreshControl={<PullToRefresh onRefresh={refresh} />}
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
      // Always as high: the list takes another height for another end, and would ask again for a page that fails.
      ListFooterComponent={
        <View className="h-13">
          {loading && isOnline && !isRefreshing && entries.length > 0 && <Spinner className="p-4" />}
        </View>
      }
    />
  );
};
