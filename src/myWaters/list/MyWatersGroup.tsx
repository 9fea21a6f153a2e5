import { MaterialIcon } from '@libs/ui/icons';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { NestedReorderableList } from 'react-native-reorderable-list';

import { DragHandle, MoveContext } from '@/myWaters/DragHandle';
import {
  isConditionPoint,
  keyOfItem,
  type MyWatersItem,
  titleOfItem,
  type WaterGroup,
} from '@/myWaters/model/items';
import { type Move, stepIn } from '@/myWaters/model/order';

import { CardTitle } from './CardTitle';
import { MyWatersFlowCard } from './MyWatersFlowCard';
import { SavedConditionCard } from './SavedConditionCard';

interface Props {
  group: WaterGroup;
  /** Then it shrinks to handles and names. */
  reordering: boolean;
  onDragEnd: (move: Move) => void;
  onEdit: (item: MyWatersItem) => void;
}

/** One water, with what is followed on it. */
export const MyWatersGroup = ({ group: { waterName, items }, reordering, onDragEnd, onEdit }: Props) => {
  const [isExpanded, setExpanded] = useState(true);
  return (
    <View className="px-4 py-2">
      <View className="flex-row items-center">
        {reordering && <DragHandle name={waterName} />}
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={waterName || 'Unnamed water'}
          aria-expanded={isExpanded}
          onPress={() => setExpanded(!isExpanded)}
          className="min-h-12 flex-1 flex-row items-center gap-2 active:opacity-70"
        >
          <Text testID="waterName" className="flex-1 font-primary-700 text-20 text-text-neutral-01">
            {waterName}
          </Text>
          <MaterialIcon
            name="expand-more"
            size={24}
            style={isExpanded && { transform: [{ rotate: '180deg' }] }}
          />
        </Pressable>
      </View>
      {isExpanded && reordering && (
        <NestedReorderableList
          data={items}
          keyExtractor={keyOfItem}
          scrollEnabled={false}
          onReorder={onDragEnd}
          renderItem={({ item, index }) => (
            <MoveContext value={(step) => onDragEnd(stepIn(items, index, step))}>
              <View className="pb-2">
                <View className="min-h-14 flex-row items-center rounded-xl bg-background-neutral-02 pr-3">
                  <DragHandle name={titleOfItem(item)} enabled={items.length > 1} />
                  <CardTitle item={item} />
                </View>
              </View>
            </MoveContext>
          )}
        />
      )}
      {isExpanded && !reordering && (
        <View className="gap-3 pb-2">
          {items.map((item) =>
            isConditionPoint(item) ? (
              <SavedConditionCard key={keyOfItem(item)} conditionPoint={item} onEdit={() => onEdit(item)} />
            ) : (
              <MyWatersFlowCard
                key={keyOfItem(item)}
                followedFlowStation={item}
                onEdit={() => onEdit(item)}
              />
            ),
          )}
        </View>
      )}
    </View>
  );
};
