import { LoadNotice } from '@libs/ui/display/LoadNotice';
import { PullToRefresh } from '@libs/ui/display/PullToRefresh';
import { normalize } from '@libs/ui/theme/normalize';
import { createContext, type ReactElement, useContext, useMemo, useState } from 'react';
import { FlatList, View } from 'react-native';
import { NestedReorderableList, ScrollViewContainer } from 'react-native-reorderable-list';

import { MoveContext } from './DragHandle';
import type { WaterGroup } from './model/items';
import { type Move, stepIn } from './model/order';
import type { GroupedWaters } from './useGroupedWaters';

const ScrollContext = createContext({ setScrollEnabled: (_enabled: boolean) => {} });

/** For a chart in the list, which holds the list still while a finger is on it. */
export const useScrollContext = () => useContext(ScrollContext);

interface Props {
  waters: GroupedWaters;
  /** Then a row's `DragHandle` moves it. */
  isEditing: boolean;
  onGroupDragEnd: (move: Move) => void;
  header: ReactElement;
  empty: ReactElement;
  renderGroup: (group: WaterGroup, index: number) => ReactElement;
}

/** The last water stays clear of the floating button. */
const content = { flexGrow: 1, paddingBottom: normalize(120) };

/** One row for each water, in both versions of the tab. */
export const WaterList = ({ waters, isEditing, onGroupDragEnd, header, empty, renderGroup }: Props) => {
  const { groups, isKnown, loading, error, refresh } = waters;
  const [scrollEnabled, setScrollEnabled] = useState(true);
  const scrolling = useMemo(() => ({ setScrollEnabled }), []);
  const rows = {
    data: groups,
    keyExtractor: ({ waterName }: WaterGroup) => `water ${waterName}`,
    renderItem: ({ item, index }: { item: WaterGroup; index: number }) => (
      <MoveContext value={(step) => onGroupDragEnd(stepIn(groups, index, step))}>
        {renderGroup(item, index)}
      </MoveContext>
    ),
  };
  if (isEditing && groups.length > 0)
    return (
      <ScrollViewContainer contentContainerStyle={content}>
        {header}
        <NestedReorderableList {...rows} scrollEnabled={false} onReorder={onGroupDragEnd} />
      </ScrollViewContainer>
    );
  return (
    <ScrollContext value={scrolling}>
      <FlatList
        {...rows}
        scrollEnabled={scrollEnabled}
        contentContainerStyle={content}
        refreshControl={<PullToRefresh onRefresh={refresh} />}
        ListHeaderComponent={header}
        ListEmptyComponent={
          isKnown ? (
            empty
          ) : (
            <View className="p-4">
              <LoadNotice what="your waters" loading={loading} error={error} retry={() => void refresh()} />
            </View>
          )
        }
      />
    </ScrollContext>
  );
};
